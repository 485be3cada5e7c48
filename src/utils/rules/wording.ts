// Names, numerals, dates and colours as the game writes them.
import { INKS } from '../../engine/inks.ts';
import { cm, emIns, gd } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ItemCol } from '../../tables/items.ts';
import type { Entity } from '../../world/Entity.ts';
import { CAREERS } from '../careers.ts';
import { openForm } from './prices.ts';

export const getCol = (style: number): number => Number.parseInt(cm.textstyle[style]?.textColor.replace(/^(#|0x)/i, '') ?? 'e1dac0', 16);

const CHANNELS: Record<number, string> = {
  1: '世界',
  2: '行会',
  3: '系统',
  4: '附近',
  5: '队伍',
  7: '同盟',
  8: '跨服',
  11: '国家',
  100: '私聊',
};
export const getType = (channel: number): string => CHANNELS[channel] ?? '';

/** What a price asks for: either form of a currency pays, and it has the name of the open one. */
export const priceName = (itemId: number): string => cm.item[openForm(itemId)]?.[ItemCol.name] ?? '';
export const getCareerName = (career: number): string => CAREERS[career - 1]?.name ?? '';

const DIGITS = '零一二三四五六七八九';
const PLACES = ['', '十', '百', '千'];
const below10000 = (n: number): string =>
  [...String(n)]
    .map((digit, at, all) => (digit === '0' ? '零' : `${DIGITS[Number(digit)]}${PLACES[all.length - 1 - at]}`))
    .join('')
    .replace(/零+/g, '零')
    .replace(/(.)零$/, '$1');
export function SectionToChinese(n: number): string {
  const high = Math.floor(n / 10000);
  const low = n % 10000;
  const text = high ? `${below10000(high)}万${low && low < 1000 ? '零' : ''}${low ? below10000(low) : ''}` : below10000(low);
  return text.replace(/^一十/, '十');
}
export const SectionToChinese1 = SectionToChinese;

const ROMAN: [number, string][] = [
  [1000, 'M'],
  [900, 'CM'],
  [500, 'D'],
  [400, 'CD'],
  [100, 'C'],
  [90, 'XC'],
  [50, 'L'],
  [40, 'XL'],
  [10, 'X'],
  [9, 'IX'],
  [5, 'V'],
  [4, 'IV'],
  [1, 'I'],
];
export function getLuoMaNumber(n: number): string {
  let text = '';
  for (const [value, sign] of ROMAN) for (; n >= value; n -= value) text += sign;
  return text;
}

/** The rebirth part of a level, "3转", nothing before the first rebirth; `full` with the star points on the way to the next, "3转5星". */
export function getReinLvStr(reinId: number, full = false): string {
  const { reinLevel = 0, pointLevel = 0 } = cm.rein[reinId] ?? {};
  return (reinLevel ? `${reinLevel}转` : '') + (full && pointLevel ? `${pointLevel}星` : '');
}

const two = (n: number) => String(n).padStart(2, '0');
/** A moment in server seconds or as a date. */
export function getStrDate(date: Date | number): string {
  const at = typeof date === 'number' ? new Date(date * 1000) : date;
  return `${at.getFullYear()}-${two(at.getMonth() + 1)}-${two(at.getDate())} ${two(at.getHours())}:${two(at.getMinutes())}`;
}

export const getQStarLevelColor = (tier: number): number => [0xfffefe, 0x01f801, 0x02afe8, 0xdb0bf3, 0xe27d07][tier] ?? 0xe70909;

/** The names of players, by what they did and where they stand. */
const NAMES = {
  enemy: 0xeb0000,
  killer: 0xebeb00,
  criminal: 0x995c35,
  ally: 0x3759bf,
  atWar: 0xbf5600,
  stranger: 0x008800,
} as const;
/** Red for murderers, yellow for those who have killed, brown while they can be hit without punishment. */
export function getColorByPunishmentNum(punishmentNum: number, criminal = false, clean: number = INKS.white): number {
  if (punishmentNum >= 200) return NAMES.enemy;
  if (punishmentNum >= 100) return NAMES.killer;
  return criminal ? NAMES.criminal : clean;
}

const CROSS_SERVER = 2;
/** Attack models: everybody outside the own guild, and everybody. */
const Fight = { guild: 2, all: 4 } as const;
/** The colour of a player's name, by guilds first, then by what killing has cost. */
export function getColorByUnionId(unionId: Long, punishmentNum = 0, criminal = false, entity?: Entity): number {
  const { unionWarList: wars, unionAllianceList: allies } = gd.union;
  const own = gd.union.haveUnion && unionId.equals(gd.player.unionid);
  const atWar = Object.keys(wars).length + Object.keys(allies).length > 0;
  if (gd.map.config?.serverType === CROSS_SERVER && entity && entity !== emIns.firstPlayer) {
    const { fightModel } = gd.arpgInst;
    if (fightModel === Fight.all || (fightModel === Fight.guild && !own)) return NAMES.enemy;
  }
  if (own && atWar) return NAMES.ally;
  if (!own && !unionId.isZero()) {
    const guild = unionId.toString();
    if (guild in allies) return NAMES.ally;
    if (guild in wars) return NAMES.atWar;
    if (atWar) return NAMES.stranger;
  }
  return getColorByPunishmentNum(punishmentNum, criminal);
}

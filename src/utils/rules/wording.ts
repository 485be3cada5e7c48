// Names, numerals, dates and colours as the game writes them.
import { cm } from '../../globals.ts';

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

export const getCareerName = (career: number): string => ['', '战士', '法师', '道士'][career] ?? '';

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

/** The rebirth part of a level, "3转"; nothing before the first rebirth. */
export const getReinLvStr = (reinId: number, _full = false): string => {
  const level = cm.rein[reinId]?.reinLevel ?? 0;
  return level ? `${level}转` : '';
};

const two = (n: number) => String(n).padStart(2, '0');
/** A moment in server seconds or as a date. */
export function getStrDate(date: Date | number): string {
  const at = typeof date === 'number' ? new Date(date * 1000) : date;
  return `${at.getFullYear()}-${two(at.getMonth() + 1)}-${two(at.getDate())} ${two(at.getHours())}:${two(at.getMinutes())}`;
}

export const getQStarLevelColor = (tier: number): number => [0xfffefe, 0x01f801, 0x02afe8, 0xdb0bf3, 0xe27d07][tier] ?? 0xe70909;

/** Red for murderers, yellow for those who have killed, brown while they can be hit without punishment. */
export function getColorByPunishmentNum(punishmentNum: number, criminal = false, clean = 0xffffff): number {
  if (punishmentNum >= 200) return 0xeb0000;
  if (punishmentNum >= 100) return 0xebeb00;
  return criminal ? 0x995c35 : clean;
}

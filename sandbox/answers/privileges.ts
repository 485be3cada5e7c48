// The platform that publishes the local world: memberships, gifts, sharing.
import { Platformgift } from '../../src/net/modules/platformgift.ts';
import type { HalcorRewardRow } from '../../src/tables/activities.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { giveAll } from '../bag/giveAll.ts';
import { needsOpenBag } from '../bag/lock.ts';
import { answers, daily, entering, part } from '../game/answers.ts';
import { dayOf, today, weekOf } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { whileHere } from '../game/presence.ts';
import { bonuses } from '../roles/attributes.ts';
import { tellAttributes } from '../roles/growth.ts';
import { membership } from '../roles/members.ts';
import { sampleTables } from '../tables.ts';
import { winTitle } from './wardrobe.ts';

const { goals, halcorReward } = sampleTables();
const rows = Object.values(halcorReward).flatMap((row) => row ?? []);
const [ONLINE, SHARE] = [57, 17];
const DAILY = [7, 10, 21, ONLINE];
const WEEKLY = '每周礼包';
const [TITLE, BUFF] = [1101, 1102];
const TITLE_ID = 1411;
export const PLATFORM_BUFF = 60020;
const GAIN = '1#500|6#20|7#40';
const MINUTE = 60_000;
/** The goal's tier as the codes of the membership rise. */
const TIER: Record<number, number> = { 1: 5, 2: 6 };

/** When each gift was claimed, and whether the game was shared. */
const state = part('platformGifts', () => ({ claimed: {} as Record<number, number>, shared: 0 }));
const online = today('platformOnline', ({ game }) => ({ since: game.now }));

const isClaimed = (player: Player, { id, group, name }: HalcorRewardRow): boolean => {
  const when = state(player).claimed[id];
  const { now } = player.game;
  if (!when) return false;
  if (DAILY.includes(group) || id === BUFF) return dayOf(when) === dayOf(now);
  return name !== WEEKLY || weekOf(when) === weekOf(now);
};
const readyAt = (player: Player, row: HalcorRewardRow): number => online(player).since + Number(/\d+/.exec(row.name)?.[0] ?? 0) * MINUTE;
function lacking(player: Player, row: HalcorRewardRow): string {
  const { level, tier } = membership(player);
  const needed = row.goal ? Number(goals[row.goal]?.param) : 0;
  if (level < (splitNum(row.levels, '#')[0] ?? row.level ?? 0) || (TIER[tier] ?? tier) < needed) return '会员等级不足';
  if (row.group === SHARE && !state(player).shared) return '分享后才能领取';
  if (row.group === ONLINE && readyAt(player, row) > player.game.now) return '在线时间不足';
  return row.reward ? '' : '没有可领取的奖励';
}
const gift = (player: Player, row: HalcorRewardRow) => ({
  giftId: row.id,
  status: isClaimed(player, row) ? 2 : Number(!lacking(player, row)),
});

const pages = (player: Player) =>
  [...new Set(rows.map(({ group }) => group))].map((page) => ({
    page,
    gifts: rows.filter(({ group }) => group === page).map((row) => gift(player, row)),
  }));
function tellMember(player: Player): void {
  const { level, yearPay, tier, points } = membership(player);
  player.send(Platformgift, 139009, { level, extra: level, normalLevel: level });
  player.send(Platformgift, 139004, { isMember: Number(level > 0), level, yearPay });
  player.send(Platformgift, 139018, { level: tier, exp: points });
}
function tellOnline(player: Player): void {
  const waiting = rows.filter(({ group }) => group === ONLINE);
  player.send(
    Platformgift,
    139006,
    waiting.map((row) => ({ configId: row.id, getTime: Math.ceil(readyAt(player, row) / 1000) })),
  );
  for (const row of waiting) player.send(Platformgift, 139012, gift(player, row));
}
const protects = (player: Player): boolean => isClaimed(player, halcorReward[BUFF] as HalcorRewardRow);
bonuses.push((player, body) => [body === 1 && protects(player) ? GAIN : undefined]);

function tell(player: Player): void {
  tellMember(player);
  player.send(Platformgift, 139001, pages(player));
  tellOnline(player);
  player.send(Platformgift, 139008, protects(player) ? PLATFORM_BUFF : 0);
}
/** The dot appears when the time has come, also while no window asks. */
function tellReady(player: Player): boolean {
  const { now } = player.game;
  for (const row of rows) {
    const ready = row.group === ONLINE ? now - readyAt(player, row) : -1;
    if (ready >= 0 && ready < MINUTE) player.send(Platformgift, 139012, gift(player, row));
  }
  return true;
}
export const platformEntering = entering('features', (player) => {
  tell(player);
  whileHere(player, MINUTE, tellReady);
});
/** The platform's protection ends with a day. */
export const platformDaily = daily((player) => tellAttributes(player, 1));

function claim(player: Player, giftId: number): void {
  const row = halcorReward[giftId] ?? player.refuse('没有这个礼包');
  if (isClaimed(player, row)) player.refuse('奖励已领取');
  const reason = lacking(player, row);
  if (reason) player.refuse(reason);
  needsOpenBag(player);
  giveAll(player, row.reward);
  state(player).claimed[giftId] = player.game.now;
  player.send(Platformgift, 139003, gift(player, row));
  if (giftId === TITLE) winTitle(player, TITLE_ID);
  if (giftId !== BUFF) return;
  player.send(Platformgift, 139008, PLATFORM_BUFF);
  tellAttributes(player, 1);
}

export const platformAnswers = answers(Platformgift, {
  claim,
  askOnline: tellOnline,
  /** What a client says of its own level counts for nothing. */
  tellLevel: (player) => player.send(Platformgift, 139010, pages(player)),
  claimGift: claim,
  share(player) {
    state(player).shared = 1;
    const row = rows.find(({ group }) => group === SHARE);
    if (row) player.send(Platformgift, 139012, gift(player, row));
  },
  askMembership: tellMember,
});

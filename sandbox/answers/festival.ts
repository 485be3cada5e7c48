// Activities that sell plans, packs and trolleys, name the server and reward hunts, first kills and routine play.
import type { Long } from '../../src/net/Long.ts';
import { Activity } from '../../src/net/modules/activity.ts';
import { Recharge } from '../../src/net/modules/recharge.ts';
import type { ActivityRow, BurdenRow, PickGiftRow } from '../../src/tables/activities.ts';
import { pairs, splitNum } from '../../src/utils/packed.ts';
import { dayOfActivity } from '../../src/utils/rules/activityDays.ts';
import { tiersOf } from '../../src/utils/rules/tiers.ts';
import { calendarOf, counts, goalsMoved, rechargeOf, runningActivity, taken } from '../activities/goals.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { ownNews, ownRewards } from '../activities/ownRewards.ts';
import { hunted } from '../activities/sold.ts';
import { Bag } from '../bag/Bag.ts';
import { answers, daily, entering, part, worldPart } from '../game/answers.ts';
import { dayOf, today } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { conditionHolds } from '../roles/conditions.ts';
import { everybody } from '../roles/everybody.ts';
import { paid } from '../roles/payments.ts';
import { sampleTables } from '../tables.ts';
import { watchers } from '../world/Monster.ts';

const { activitygoals, activitys, box, clean, firstKill, global, payTZ, pickgift, pickgroup, trolley } = sampleTables();
const DIAMOND = 2;
const FAR = 80;
const CLAIMED = 2;
const present = <T>(table: Record<string, T | undefined> | undefined): T[] => Object.values(table ?? {}).filter((one) => !!one) as T[];
const ofType = (showType: number): ActivityRow[] => present(activitys).filter((row) => row.showType === showType);

type Pack = { itemIndex1: number; itemIndex2: number; itemIndex3: number; state: number; count: number };
const state = part('festival', ({ role }) => ({
  /** Days that were claimed, by activity; a plan that was not bought has none. */
  plans: {} as Record<number, number[] | undefined>,
  /** The day on which something was invested. */
  invested: {} as Record<number, number | undefined>,
  packs: {} as Record<number, Pack | undefined>,
  carts: {} as Record<number, Record<number, number> | undefined>,
  named: 0,
  hunts: role.level >= FAR ? 24 : 0,
  master: false,
  firsts: [] as number[],
}));
function give(player: Player, reward: string, cost = 0): void {
  const bag = new Bag(player);
  if (cost) bag.pay(DIAMOND, cost);
  for (const [itemId, count] of pairs(reward)) bag.give(itemId, count);
  bag.tell();
}

// Investments
const INVESTMENT = 501;
const PLAN = 137;
function tellPlan(player: Player, activityId: number): void {
  const claimed = state(player).plans[activityId];
  const hasDrawList = present(payTZ[activityId]).map(({ day }) => Number(!!claimed?.includes(day)));
  player.send(Activity, 4018, { activityId, hasAttend: !!claimed, hasDrawList });
}
function claimDay(player: Player, activityId: number, day: number): void {
  const row = runningActivity(player, activityId);
  const claimed = state(player).plans[activityId] ?? player.refuse('尚未激活');
  const plan = present(payTZ[activityId]).find((one) => one.day === day) ?? player.refuse('没有这个奖励');
  if (claimed.includes(day)) player.refuse('奖励已领取');
  if (dayOfActivity(row, calendarOf(player)) < day) player.refuse('尚未达成领取条件');
  give(player, plan.reward);
  claimed.push(day);
  tellPlan(player, activityId);
}
ownRewards.set(INVESTMENT, (player, activityId) => {
  const own = state(player);
  if (own.invested[activityId]) player.refuse('已经投资过了');
  give(player, '', splitNum(activitys[activityId]?.param, '#')[1] ?? 0);
  own.invested[activityId] = dayOf(player.game.now);
  player.send(Activity, 4019, { activityId, show: 1 });
  goalsMoved(player, GoalType.invested);
});
counts.set(GoalType.invested, (player, activityId) => {
  const since = state(player).invested[activityId];
  return since ? dayOf(player.game.now) - since + 1 : 0;
});

// Pieces that are bought back
counts.set(GoalType.handedIn, (player, activityId, goal) => {
  const bag = new Bag(player);
  const row = activitygoals[activityId]?.find((one) => one.goal === goal);
  return row && pairs(row.cost).every(([itemId, count]) => bag.count(itemId) >= count) ? row.goal : 0;
});
taken.push((player, _activityId, { type }) => {
  if (type === GoalType.handedIn) goalsMoved(player, type);
});

// Packs that the player puts together
const packs = present(pickgift).flatMap(present) as PickGiftRow[];
const slotsOf = (pack: PickGiftRow) =>
  ([1, 2, 3] as const).slice(0, pack.grid).map((slot) => ({ key: `itemIndex${slot}` as const, group: pack[`reward${slot}`] ?? 0 }));
const packOf = (player: Player, id: number): Pack => {
  const own = state(player).packs;
  own[id] ??= { itemIndex1: 0, itemIndex2: 0, itemIndex3: 0, state: 0, count: 0 };
  return own[id];
};
const tellPacks = (player: Player) =>
  player.send(
    Recharge,
    39017,
    Object.entries(state(player).packs).flatMap(([packId, pack]) => (pack ? [{ packId: Number(packId), ...pack }] : [])),
  );
function choose(player: Player, id: number, slot: number, choice: number): void {
  const pack = packs.find((one) => one.id === id) ?? player.refuse('没有这个礼包');
  runningActivity(player, pack.activityId);
  const place = slotsOf(pack)[slot - 1] ?? player.refuse('没有这个位置');
  const offered = present(pickgroup[place.group]).find((one) => one.id === choice);
  if (!offered || !conditionHolds(player, offered.showcondition)) player.refuse('没有这件商品');
  const own = packOf(player, id);
  if (own.state === 1) player.refuse('请先领取礼包');
  if (own.count >= pack.time) player.refuse('购买次数不足');
  own[place.key] = choice;
  tellPacks(player);
}
function claimPack(player: Player, id: number): void {
  const pack = packs.find((one) => one.id === id) ?? player.refuse('没有这个礼包');
  const own = packOf(player, id);
  if (own.state !== 1) player.refuse('没有可领取的奖励');
  const chosen = slotsOf(pack).map(({ key, group }) => present(pickgroup[group]).find((one) => one.id === own[key])?.item);
  give(player, [pack.reward, ...chosen].filter(Boolean).join('&'));
  own.state = 0;
  tellPacks(player);
}
paid.push((player, row) => {
  const plan = ofType(PLAN).find(({ param }) => splitNum(param?.split('&')[0], '#')[0] === row.id);
  if (plan && !state(player).plans[plan.id]) {
    state(player).plans[plan.id] = [];
    tellPlan(player, plan.id);
    return true;
  }
  const pack = packs.find(({ recharge }) => recharge === row.id);
  if (!pack) return false;
  const own = packOf(player, pack.id);
  // What cannot be delivered comes as diamonds.
  if (own.state === 1 || own.count >= pack.time || !slotsOf(pack).every(({ key }) => own[key])) return false;
  Object.assign(own, { state: 1, count: own.count + 1 });
  tellPacks(player);
  return true;
});

// The trolley: what the whole of it costs, from so many diamonds on.
const SHARES = [
  [1000, 0.75],
  [500, 0.8],
  [200, 0.9],
] as const;
const TROLLEY = 144;
function cartOf(player: Player, activityId: number) {
  const entries = Object.entries(state(player).carts[activityId] ?? {}).map(([id, count]) => ({ trolleyId: Number(id), count }));
  const total = entries.reduce((sum, { trolleyId, count }) => sum + (trolley[activityId]?.[trolleyId]?.price ?? 0) * count, 0);
  const share = SHARES.find(([from]) => total >= from)?.[1] ?? 1;
  return { activityId, myTrolleyList: entries, discountPrice: Math.floor(total * share) };
}
const tellCart = (player: Player, activityId: number) => player.send(Activity, 4137, cartOf(player, activityId));
function load(player: Player, id: number, count: number): void {
  const { id: activityId } = ofType(TROLLEY).find((one) => trolley[one.id]?.[id]) ?? player.refuse('没有这件商品');
  runningActivity(player, activityId);
  const row = trolley[activityId]?.[id];
  const own = state(player).carts[activityId] ?? {};
  if (!row || !conditionHolds(player, row.showCondition)) player.refuse('没有这件商品');
  if (count < 1 || (own[id] ?? 0) + count > row.limit) player.refuse('加购数量已达上限');
  state(player).carts[activityId] = { ...own, [id]: (own[id] ?? 0) + count };
  tellCart(player, activityId);
}
function checkOut(player: Player, activityId: number): void {
  runningActivity(player, activityId);
  const { myTrolleyList, discountPrice } = cartOf(player, activityId);
  if (!myTrolleyList.length) player.refuse('购物车已清空，请加购后结算');
  const goods = myTrolleyList.flatMap(({ trolleyId, count }) =>
    pairs(trolley[activityId]?.[trolleyId]?.item).map(([itemId, each]) => `${itemId}#${each * count}`),
  );
  give(player, goods.join('&'), discountPrice);
  state(player).carts[activityId] = {};
  tellCart(player, activityId);
}

// A lighter burden
const BURDEN = 101001;
const burden = today('burden', () => ({ kinds: [] as number[] }));
const tellBurden = (player: Player, activityId: number) => player.send(Activity, 4043, { activityId, taken: burden(player).kinds });
ownRewards.set(BURDEN, (player, activityId, kind, id) => {
  const tiers = tiersOf(clean as Record<string, Record<string, BurdenRow>>, activityId, (condition) => conditionHolds(player, condition));
  const tier = tiers.find((one) => one.kind === kind && one.row.id === id) ?? player.refuse('没有这个奖励');
  if (burden(player).kinds.includes(kind)) player.refuse('奖励已领取');
  give(player, tier.row.reward);
  burden(player).kinds.push(kind);
  tellBurden(player, activityId);
  player.send(
    Activity,
    4045,
    pairs(tier.row.reward).map(([itemId, itemCount]) => ({ itemId, itemCount })),
  );
});

// The first to kill a leader: so many of them are rewarded, and the first one is remembered.
const FIRST_KILLS = 142;
const EACH = 5;
const kills = worldPart(
  'firstKills',
  () => ({ 111: { num: 3, playerName: '剑吹雪' } }) as Record<number, { num: number; playerName: string }>,
);
function tellKills(player: Player, activityId: number): void {
  const known = kills(player.game);
  const rewardBeans = present(firstKill).map(({ target }) => ({ monsterId: target, ...(known[target] ?? { num: EACH, playerName: '' }) }));
  player.send(Activity, 4039, { activityId, rewardBeans });
}
watchers.push(({ dead, beast }, owner) => {
  const row = present(firstKill).find(({ target }) => target === beast.look.id);
  if (!dead || !owner || !row) return;
  const { player } = owner;
  const known = kills(player.game);
  const { num, playerName } = known[row.target] ?? { num: EACH, playerName: '' };
  const { firsts } = state(player);
  if (!num || firsts.includes(row.id)) return;
  known[row.target] = { num: num - 1, playerName: playerName || player.role.name };
  firsts.push(row.id);
  give(player, row.showReward);
  tellKills(player, ofType(FIRST_KILLS)[0]?.id ?? 0);
});
ownNews.set(FIRST_KILLS, tellKills);

// The weekend's master of hunts
const MASTER = 9999;
const needed = splitNum(String(global[36001]?.value ?? ''), '#')[0] ?? 0;
function tellHunts(player: Player): void {
  for (const { id: activityId } of ofType(MASTER)) {
    player.send(Activity, 4008, { activityId, num: state(player).hunts });
    player.send(Activity, 4006, { activityId, state: state(player).master ? CLAIMED : 0 });
  }
}
hunted.push((player, count) => {
  state(player).hunts += count;
  tellHunts(player);
});
ownRewards.set(MASTER, (player, activityId) => {
  const own = state(player);
  if (own.master) player.refuse('奖励已领取');
  if (own.hunts < needed) player.refuse('尚未达成领取条件');
  give(player, activitys[activityId]?.param ?? '');
  own.master = true;
  tellHunts(player);
});

// The server's name: the first who has recharged enough may give it one, until the next month but one begins.
type Naming = { serverName: string; roleName: string; resetTime: number; rid: Long | undefined };
const unnamed = (now: number): Naming => {
  const today = new Date(now);
  return { serverName: '', roleName: '', resetTime: new Date(today.getFullYear(), today.getMonth() + 2, 1).getTime(), rid: undefined };
};
const naming = worldPart('naming', ({ now }) => unnamed(now));
const NAME = /^[\p{L}\p{N}]{1,6}$/u;
const namingRow = () => [...ofType(18), ...ofType(19)][0];
/** In yuan. */
const sums = (player: Player) => {
  const { today, ever } = rechargeOf(player);
  return { dailyRecharge: Math.floor(today / 100), totalRecharge: Math.floor(ever / 100) };
};
function namingOf(player: Player): Naming {
  const known = naming(player.game);
  if (known.resetTime <= player.game.now) Object.assign(known, unnamed(player.game.now));
  const [, , forName = 0] = splitNum(namingRow()?.param, '#');
  if (!known.rid && sums(player).totalRecharge >= forName) known.rid = player.role.id;
  return known;
}
function tellNaming(player: Player): void {
  const { serverName, roleName, resetTime, rid } = namingOf(player);
  const [, forGift = 0] = splitNum(namingRow()?.param, '#');
  player.send(Activity, 4155, {
    serverName,
    roleName,
    resetTime: Math.floor(resetTime / 1000),
    hasPower: sums(player).totalRecharge >= forGift,
    isReward: state(player).named === resetTime,
    statue: serverName ? 1 : 0,
    ...(rid && { rid }),
  });
}
function ranked(player: Player) {
  const own = player.role.id.toString();
  const list = everybody(player.game).map((one) => {
    const { id, name, level } = one.role;
    return { name, recharge: id.toString() === own ? sums(player).totalRecharge : Math.max(0, level - 75) * 38 };
  });
  return { recharge: sums(player).totalRecharge, list: list.filter(({ recharge }) => recharge > 0) };
}

export const festivalAnswers = answers(Activity, {
  send51: claimDay,
  send136: load,
  send138: checkOut,
  send154(player, name) {
    const known = namingOf(player);
    if (known.serverName || !known.rid?.equals(player.role.id)) player.refuse('没有冠名资格');
    if (!NAME.test(name)) player.refuse('名字须为6个字以内的文字或数字');
    Object.assign(known, { serverName: name, roleName: player.role.name });
    for (const one of player.game.players.values()) tellNaming(one);
  },
  send156(player, activityId) {
    const [gift = 0, least = 0] = splitNum(runningActivity(player, activityId).param, '#');
    const { resetTime } = namingOf(player);
    if (sums(player).totalRecharge < least) player.refuse('尚未达成领取条件');
    if (state(player).named === resetTime) player.refuse('奖励已领取');
    give(player, (box[gift]?.items ?? '').replaceAll('-', '#').replaceAll(';', '&'));
    state(player).named = resetTime;
    tellNaming(player);
  },
  send159: (player) => player.send(Activity, 4158, ranked(player)),
  send171: (player) => player.send(Activity, 4172, sums(player)),
  send173: tellNaming,
});
export const packAnswers = answers(Recharge, { send16: choose, send18: claimPack });
function tellToday(player: Player): void {
  for (const { id } of ofType(PLAN)) tellPlan(player, id);
  for (const { id } of ofType(BURDEN)) tellBurden(player, id);
  tellNaming(player);
}
export const festivalDaily = daily(tellToday);
export const festivalEntering = entering('features', (player) => {
  tellToday(player);
  for (const activityId of Object.keys(state(player).invested)) player.send(Activity, 4019, { activityId: Number(activityId), show: 1 });
  for (const { id } of ofType(TROLLEY)) tellCart(player, id);
  tellPacks(player);
  tellHunts(player);
});

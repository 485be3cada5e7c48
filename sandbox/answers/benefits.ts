// Activities around recharging, eggs, dials, cards and the help of the whole server.
import { assign } from '../../src/engine/assign.ts';
import { Activity } from '../../src/net/modules/activity.ts';
import { Fullservicehelp } from '../../src/net/modules/fullservicehelp.ts';
import { Recharge } from '../../src/net/modules/recharge.ts';
import type { WheelRow } from '../../src/tables/activities.ts';
import { ShowType } from '../../src/tables/names/showTypes.ts';
import { pairs, splitNum } from '../../src/utils/packed.ts';
import { activitiesOf } from '../activities/activitiesOf.ts';
import { calendarOf, claimsBeside, counts, goalBean, goalsMoved, rechargeOf, runningActivity, taken } from '../activities/goals.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { ownNews, ownRewards } from '../activities/ownRewards.ts';
import { countBought } from '../activities/purchases.ts';
import { sold } from '../activities/sold.ts';
import { Bag } from '../bag/Bag.ts';
import { giveAll } from '../bag/giveAll.ts';
import { spend } from '../bag/pay.ts';
import { answers, entering, part, tellEverybody, worldPart } from '../game/answers.ts';
import { DAY, dayOf, today } from '../game/days.ts';
import type { Game } from '../game/Game.ts';
import type { Player } from '../game/Player.ts';
import { whileHere } from '../game/presence.ts';
import { prize } from '../mail/prizes.ts';
import { From, gainExp, powerRead } from '../roles/growth.ts';
import { paid } from '../roles/payments.ts';
import { sampleTables } from '../tables.ts';
import { tellExchanges } from './exchange.ts';

const { activitys, activitygoals, dailypay, dbchongzhi, fuliwheel, lianzhi, mastershow, monthCard, onefold } = sampleTables();
const DIAMOND = 2;
const FAR = 80;

type Single = { ready: number; claimed: number };
const state = part('benefits', (player) => {
  const far = player.role.level >= FAR;
  const now = dayOf(player.game.now);
  return {
    eggs: {} as Record<number, Record<number, number>>,
    drawn: {} as Record<number, number>,
    income: 0,
    single: (far ? { 1: { ready: 1, claimed: 0 }, 3: { ready: 0, claimed: 1 } } : {}) as Record<number, Single>,
    recharges: far ? 3 : 0,
    doubled: far ? 1 : 0,
    bundles: [] as number[],
    rechargeDays: far ? [now - 3, now - 2, now] : [],
    cards: {} as Record<number, { ends: number; claimedOn: number }>,
    passSince: 0,
    contract: 0,
    helped: 0,
    milestones: [] as number[],
  };
});
const gifts = today('rechargeGifts', () => ({ claimed: [] as number[] }));
const refined = today('refined', () => ({ count: 0 }));
/** In diamonds. */
const recharged = (player: Player): number => Math.floor(rechargeOf(player).ever / 10);

const wheelOf = (activityId: number): WheelRow[] => Object.values(fuliwheel[activityId] ?? {}) as WheelRow[];
const oneOf = <T>(list: readonly T[]): T | undefined => list[Math.floor(Math.random() * list.length)];

// Eggs
function tellEggs(player: Player, activityId: number): void {
  const rewardList = Object.entries(state(player).eggs[activityId] ?? {}).map(([eggPos, rewardIndex]) => ({
    eggPos: Number(eggPos),
    rewardIndex,
  }));
  player.send(Activity, 4134, { activityId, rewardList });
}
function smash(player: Player, activityId: number, eggPos: number): void {
  runningActivity(player, activityId, ShowType.goldenEggs);
  const eggs = state(player).eggs[activityId] ?? {};
  const rows = wheelOf(activityId);
  const cost = rows.find(({ index }) => index === Object.keys(eggs).length + 1)?.cost;
  if (eggs[eggPos] || !rows.some(({ index }) => index === eggPos)) player.refuse('这颗蛋已经砸开了');
  const inside = rows.filter(({ index }) => !Object.values(eggs).includes(index));
  const prize = oneOf(inside);
  if (!cost || !prize) player.refuse('金蛋已全部砸开');
  const bag = new Bag(player);
  const ways = pairs(cost, '|');
  const [itemId, count] = ways.find(([id, need]) => bag.count(id) >= need) ?? ways[0] ?? player.refuse('道具不足');
  bag.spend(`${itemId}#${count}`);
  bag.needRoom(inside.flatMap(({ item }) => pairs(item)));
  for (const [id, n] of pairs(prize.item)) bag.give(id, n);
  bag.tell();
  state(player).eggs[activityId] = { ...eggs, [eggPos]: prize.index };
  player.send(Activity, 4133, { activityId, eggPos, rewardIndex: prize.index });
}

// Dials: so many diamonds recharged earn a draw, so many draws at most; the lucky one costs more each time.
const PER_DRAW = 4000;
const DRAWS = 8;
const PRICE = 10;
function draws(player: Player, activityId: number) {
  const earned = Math.min(DRAWS, Math.floor(recharged(player) / PER_DRAW));
  const drawn = state(player).drawn[activityId] ?? 0;
  return { left: earned - drawn, drawn, extraRechargeCount: earned < DRAWS ? PER_DRAW - (recharged(player) % PER_DRAW) : 0 };
}
function tellDials(player: Player): void {
  for (const { id: activityId } of activitiesOf(ShowType.dial)) {
    const { left, drawn, extraRechargeCount } = draws(player, activityId);
    player.send(Activity, 4033, { activityId, wheelNum: left, cost: drawn * PRICE, extraRechargeCount, income: state(player).income });
  }
  for (const { id: activityId } of activitiesOf(ShowType.luckyDial)) {
    const { left, extraRechargeCount } = draws(player, activityId);
    player.send(Activity, 4034, { activityId, canDrawCount: left, extraRechargeCount });
  }
}
function draw(player: Player, activityId: number): void {
  const { showType } = runningActivity(player, activityId, ShowType.dial, ShowType.luckyDial);
  const { left, drawn } = draws(player, activityId);
  const prize = oneOf(wheelOf(activityId));
  if (!prize) player.refuse('没有这个活动');
  if (left < 1) player.refuse('抽奖次数不足');
  const [[itemId, count] = [0, 0]] = pairs(prize.item);
  const price = showType === ShowType.dial ? drawn * PRICE : 0;
  const bag = new Bag(player);
  bag.pay(DIAMOND, price);
  bag.needRoom(wheelOf(activityId).flatMap(({ item }) => pairs(item)));
  bag.give(itemId, count);
  state(player).drawn[activityId] = drawn + 1;
  if (showType === ShowType.dial && itemId === DIAMOND) state(player).income += count;
  // First, so that the arrow turns before anybody reads what it brings.
  player.send(Activity, 4026, { activityId, rewardIndex: prize.index, itemId, count });
  bag.tell();
  tellDials(player);
}

// Recharges
function tellSingles(player: Player): void {
  for (const { id: activityId } of activitiesOf(ShowType.singleRecharge)) {
    const infoList = Object.values(dbchongzhi[activityId] ?? {}).map((row) => {
      const { id = 0, count = 0 } = row ?? {};
      const { ready, claimed } = state(player).single[id] ?? { ready: 0, claimed: 0 };
      return { id, CanReward: ready > 0, curRewardCount: claimed, maxRewardCount: count };
    });
    player.send(Activity, 4125, { activityId, infoList });
  }
}
function claimSingle(player: Player, id: number): void {
  const row = Object.values(dbchongzhi)
    .flatMap((rows) => Object.values(rows ?? {}))
    .find((one) => one?.id === id);
  const own = state(player).single[id];
  if (!row) player.refuse('没有这个奖励');
  runningActivity(player, row.activityid);
  if (!own?.ready) player.refuse('尚未达成领取条件');
  giveAll(player, row.reward);
  assign(own, { ready: own.ready - 1, claimed: own.claimed + 1 });
  tellSingles(player);
}
function countSingle(player: Player, money: number): void {
  for (const rows of Object.values(dbchongzhi)) {
    const reached = Object.values(rows ?? {}).filter((row) => row && row.money <= money);
    const best = reached.sort((a, b) => (b?.money ?? 0) - (a?.money ?? 0))[0];
    if (!best) continue;
    const own = state(player).single[best.id] ?? { ready: 0, claimed: 0 };
    state(player).single[best.id] = own;
    if (own.ready + own.claimed < best.count) own.ready++;
  }
}
const DOUBLED = `${DIAMOND}#60`;
const mostDoubled = (activityId: number): number => splitNum(activitys[activityId]?.param, '#')[1] ?? 0;
function tellDoubles(player: Player): void {
  const { recharges, doubled } = state(player);
  for (const { id: activityId } of activitiesOf(ShowType.doubleRecharge))
    player.send(Activity, 4041, {
      activityId,
      totalRechargeCount: Math.min(recharges, mostDoubled(activityId)),
      currentDrawRewardCount: doubled,
    });
}
ownRewards.set(ShowType.doubleRecharge, (player, activityId) => {
  const own = state(player);
  if (own.doubled >= Math.min(own.recharges, mostDoubled(activityId))) player.refuse('没有可领取的奖励');
  giveAll(player, DOUBLED);
  own.doubled++;
  tellDoubles(player);
});

/** The subsidised gift counts hundredths, the others diamonds. */
const totalFor = (player: Player, activityId: number): number =>
  activitys[activityId]?.showType === ShowType.subsidyGift ? rechargeOf(player).ever : recharged(player);
function tellBundles(player: Player): void {
  for (const { id: activityId } of [ShowType.subsidyGift, ShowType.freeGift, ShowType.discountGift].flatMap(activitiesOf)) {
    const total = totalFor(player, activityId);
    const taken = state(player).bundles.includes(activityId);
    player.send(Activity, 4040, {
      activityId,
      totalRechargeCount: total,
      state: taken ? 2 : Number(total >= (onefold[activityId]?.recharge ?? 0)),
    });
  }
}
function buyBundle(player: Player, activityId: number): void {
  const row = onefold[activityId];
  const own = state(player);
  if (!row) player.refuse('没有这个礼包');
  if (own.bundles.includes(activityId)) player.refuse('奖励已领取');
  if (totalFor(player, activityId) < row.recharge) player.refuse('尚未达成领取条件');
  giveAll(player, row.reward, row.offprice ? `${row.moneyType}#${row.offprice}` : undefined);
  own.bundles.push(activityId);
  tellBundles(player);
}
ownRewards.set(ShowType.subsidyGift, buyBundle);
ownRewards.set(ShowType.freeGift, buyBundle);
ownRewards.set(ShowType.discountGift, buyBundle);

const giftState = (player: Player, { id, money }: { id: number; money: number }): number =>
  gifts(player).claimed.includes(id) ? 2 : Number(rechargeOf(player).today >= money);
function tellGifts(player: Player): void {
  player.send(
    Recharge,
    39006,
    Object.values(dailypay).flatMap((row) => (row ? [{ sequence: row.sequence, state: giftState(player, row) }] : [])),
  );
}
function claimGift(player: Player, id: number): void {
  const row = dailypay[id] ?? player.refuse('没有这个奖励');
  const reached = giftState(player, row);
  if (reached !== 1) player.refuse(reached ? '奖励已领取' : '尚未达成领取条件');
  giveAll(player, row.reward);
  gifts(player).claimed.push(id);
  tellGifts(player);
}
function tellRebates(player: Player): void {
  for (const { id: activityId } of [...activitiesOf(ShowType.rebate), ...activitiesOf(ShowType.dailyRebate)])
    player.send(Activity, 4028, { activityId, days: state(player).rechargeDays.length });
}
function tellTokens(player: Player): void {
  for (const { id: activityId } of activitiesOf(ShowType.dailyOffers)) {
    const tokenBean = (activitygoals[activityId] ?? []).map((goal) => ({
      cfgId: goal.id,
      state: goalBean(player, activityId, goal).rewardState,
    }));
    player.send(Activity, 4023, { activityId, totalCount: countBought(player, activityId), tokenBean });
  }
}

// Cards: one for a week, one for a month.
const DAYS: Record<number, number> = { 1: 7, 2: 30 };
const cards = Object.values(monthCard).flatMap((row) => (row?.type ? [{ ...row, type: row.type }] : []));
function tellCards(player: Player): void {
  const cardInfoList = cards.map(({ id, type }) => {
    const { ends = 0, claimedOn = 0 } = state(player).cards[type] ?? {};
    const runs = ends > player.game.now;
    return {
      type,
      cardId: id,
      expiredTime: runs ? Math.floor(ends / 1000) : 0,
      isDailyReward: runs && claimedOn === dayOf(player.game.now),
    };
  });
  player.send(Activity, 4139, { cardInfoList });
}
/** A card that has run out is told at that moment. The answer says whether others still run. */
function expire(player: Player): boolean {
  const own = state(player);
  const left = Object.entries(own.cards).filter(([, { ends }]) => ends > player.game.now);
  const isOver = left.length < Object.keys(own.cards).length;
  own.cards = Object.fromEntries(left);
  if (isOver) tellCards(player);
  return left.length > 0;
}
function claimCard(player: Player, cardId: number): void {
  const card = cards.find(({ id }) => id === cardId) ?? player.refuse('没有这张卡');
  const own = state(player).cards[card.type];
  if (!own || own.ends <= player.game.now) player.refuse('尚未激活');
  if (own.claimedOn === dayOf(player.game.now)) player.refuse('奖励已领取');
  giveAll(player, card.dailyreward);
  own.claimedOn = dayOf(player.game.now);
  tellCards(player);
}

// Refining, contract, points
const REFININGS = 5;
function tellRefinings(player: Player): void {
  for (const { id: activityId } of activitiesOf(ShowType.expRefining))
    player.send(Activity, 4036, { activityId, times: refined(player).count + 1 });
}
ownRewards.set(ShowType.expRefining, (player, activityId) => {
  const own = refined(player);
  const row = lianzhi[activityId]?.[own.count + 1];
  if (!row || own.count >= REFININGS) return player.refuse('今日炼制次数已用完');
  spend(player, row.cost);
  gainExp(player, pairs(row.showReward)[0]?.[1] ?? 0, From.item);
  own.count++;
  tellRefinings(player);
});
taken.push((player, _activityId, { type, goal }) => {
  if (type === GoalType.contract) {
    state(player).contract = goal;
    player.send(Activity, 4037, { level: goal });
    goalsMoved(player, GoalType.contract);
  } else if (type === GoalType.gifts) tellTokens(player);
  else if (type !== GoalType.points) goalsMoved(player, GoalType.points);
});
const POINTS = 50;
counts.set(GoalType.power, powerRead);
counts.set(GoalType.rechargeDays, (player) => state(player).rechargeDays.length);
counts.set(GoalType.gifts, countBought);
counts.set(GoalType.pass, (player) => (state(player).passSince ? dayOf(player.game.now) - state(player).passSince + 1 : 0));
counts.set(GoalType.points, (player, activityId) => POINTS * claimsBeside(player, activityId, GoalType.points));
counts.set(GoalType.contract, (player) => state(player).contract + 1);
counts.set(GoalType.loginGift, (player) => calendarOf(player).createDay);

// The help of the whole server: others have been at it for a while.
const everybody = worldPart('help', (_: Game) => ({ value: 1380 }));
const [help] = activitiesOf(ShowType.sharedHelp);
function tellHelp(player: Player): void {
  if (!help) return;
  const { helped, milestones } = state(player);
  const { value } = everybody(player.game);
  const rewards = Object.values(mastershow[help.id] ?? {}).flatMap((row) =>
    row && row.value <= value ? [{ masterShowId: row.id, rewardState: milestones.includes(row.id) ? 2 : 1 }] : [],
  );
  player.send(Fullservicehelp, 204001, { activityId: help.id, fullServiceValue: value, personalValue: helped, rewards });
}
sold.push((player, { id }, count) => {
  const [, each] = pairs(help?.param).find(([gift]) => gift === id) ?? [];
  if (!each) return;
  state(player).helped += each * count;
  everybody(player.game).value += each * count;
  tellEverybody(player.game, tellHelp);
});
export const helpAnswers = answers(Fullservicehelp, {
  claim(player, id) {
    const row = mastershow[runningActivity(player, help?.id ?? 0).id]?.[id] ?? player.refuse('没有这个奖励');
    const { milestones } = state(player);
    if (everybody(player.game).value < row.value) player.refuse('尚未达成领取条件');
    if (milestones.includes(id)) player.refuse('奖励已领取');
    giveAll(player, row.showReward);
    milestones.push(id);
    tellHelp(player);
  },
});

function tellPayments(player: Player): void {
  tellDials(player);
  tellSingles(player);
  tellDoubles(player);
  tellBundles(player);
  tellGifts(player);
  tellRebates(player);
  tellTokens(player);
}
/** One payment opens a reward for each day that follows. */
const [pass] = activitiesOf(ShowType.secretOrder);
paid.push((player, row) => {
  const own = state(player);
  own.recharges++;
  countSingle(player, row.money);
  if (!own.rechargeDays.includes(dayOf(player.game.now))) own.rechargeDays.push(dayOf(player.game.now));
  const card = cards.find(({ rechargeId }) => rechargeId === row.id);
  if (card) {
    const { ends = 0, claimedOn = 0 } = own.cards[card.type] ?? {};
    own.cards[card.type] = { ends: Math.max(ends, player.game.now) + (DAYS[card.type] ?? 0) * DAY, claimedOn };
    prize(player, card.reward, row.name);
    tellCards(player);
    whileHere(player, 1000, expire);
  }
  const isPass = Number(pass?.param) === row.id;
  if (isPass) own.passSince = dayOf(player.game.now);
  tellPayments(player);
  for (const type of [GoalType.recharge, GoalType.rechargeDays, GoalType.gifts, GoalType.pass]) goalsMoved(player, type);
  return !!card || isPass;
});

export const benefitAnswers = answers(Activity, {
  askOwn(player, activityId) {
    const { showType } = runningActivity(player, activityId);
    const tell = ownNews.get(showType);
    if (tell) tell(player, activityId);
    else if (showType === ShowType.rebate) tellRebates(player);
    else player.send(Activity, 4029, { activityId });
  },
  spinDial: draw,
  claimSingleCharge: claimSingle,
  smashEgg: smash,
  claimMoonCard: claimCard,
  buyDiscounted(player, activityId, itemId, count) {
    const { param } = runningActivity(player, activityId, ShowType.gratitude);
    const [cost, reward] = pairs(param);
    if (!cost || !reward || cost[0] !== itemId || cost[1] !== count) return player.refuse('不需要这种材料');
    giveAll(player, reward.join('#'), cost.join('#'));
  },
});
export const giftAnswers = answers(Recharge, { claimGift });
function tellToday(player: Player): void {
  tellPayments(player);
  tellCards(player);
  tellRefinings(player);
}
export const benefitsEntering = entering('features', (player) => {
  tellToday(player);
  if (expire(player)) whileHere(player, 1000, expire);
  tellHelp(player);
  for (const { id } of activitiesOf(ShowType.goldenEggs)) tellEggs(player, id);
  for (const { id } of activitiesOf(ShowType.luxuryExchange)) tellExchanges(player, id);
  player.send(Activity, 4037, { level: state(player).contract });
});

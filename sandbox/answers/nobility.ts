// VIP levels: reached by goals or by a writ, each with a reward.
import { Fakevip } from '../../src/net/modules/fakevip.ts';
import { Role } from '../../src/net/modules/role.ts';
import { pairs } from '../../src/utils/packed.ts';
import { goalsMoved } from '../activities/goals.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { selling } from '../activities/sold.ts';
import { effects, UseType } from '../bag/effects.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { growth, levelled, strengthened } from '../roles/growth.ts';
import { goalId, nobility, storeId, titleId } from '../roles/nobility.ts';
import { counted, ennobled, inProgress, noble, nobleLevel, Prize, stateOf } from '../roles/nobleLevel.ts';
import { paid } from '../roles/payments.ts';
import { WRIT } from '../tables/item/nobility.ts';
import { winTitle } from './wardrobe.ts';

/** What the player was told of the level in progress. */
const told = new WeakMap<Player, { state: string; counts: number[] }>();
const goalsOf = (player: Player, level: number) =>
  (nobility[level - 1]?.goals ?? []).map(({ of, count }, at) => {
    const now = counted[of](player);
    return { goalId: goalId(level, at), curCount: Math.min(now, count), isDone: Number(now >= count) };
  });
function standing(player: Player) {
  const level = inProgress(player);
  return { state: `${level}#${stateOf(player, level)}`, counts: goalsOf(player, level).map(({ curCount }) => curCount) };
}
/** A level that was reached stays, whatever becomes of its goals. */
function rise(player: Player, level = nobleLevel(player)): void {
  const own = growth(player);
  if (level <= own.vip) return;
  own.vip = level;
  player.send(Role, 8007, { level });
  goalsMoved(player, GoalType.vip);
  for (const heard of ennobled) heard(player);
}
function tell(player: Player): void {
  rise(player);
  told.set(player, standing(player));
  const levels = nobility.slice(0, inProgress(player)).map((_, i) => ({
    level: i + 1,
    isReceivePrize: stateOf(player, i + 1),
    fakeVipGoalBean: goalsOf(player, i + 1),
  }));
  player.send(Fakevip, 218002, levels);
}
/** Power or stars have grown: what has moved is told alone, a new level with all. */
strengthened.push((player, body) => {
  const before = told.get(player);
  if (body !== 1 || !before) return;
  const now = standing(player);
  told.set(player, now);
  if (now.state !== before.state) tell(player);
  else {
    const level = inProgress(player);
    for (const [at, goal] of goalsOf(player, level).entries())
      if (goal.curCount !== before.counts[at]) player.send(Fakevip, 218005, { level, fakeVipGoalBean: goal });
  }
});
export const nobilityEntering = entering('once', (player) => {
  const own = noble(player);
  rise(player, Math.max(0, ...(own.given ?? [])));
  delete own.given;
  tell(player);
});
/** Each level has its price, and they are bought one after the other. */
selling.push((player, { id, itemId }, count) => {
  if (itemId === WRIT && (count !== 1 || id !== storeId(inProgress(player)))) player.refuse('只能购买下一级贵族');
});
levelled.push((player, body) => {
  if (body === 1) tell(player);
});
paid.push(tell);
effects.set(UseType.writ, (player, _row, _count, bag) => {
  const level = inProgress(player);
  if (stateOf(player, level) !== Prize.open) player.refuse('贵族等级已满');
  for (const [itemId, count] of pairs(nobility[level - 1]?.gift)) bag.give(itemId, count);
  rise(player, level);
  tell(player);
});
export const nobilityAnswers = answers(Fakevip, {
  claim(player, level) {
    const { reward } = nobility[level - 1] ?? player.refuse('没有这个等级');
    const state = stateOf(player, level);
    if (state === Prize.open) player.refuse('尚未达成领取条件');
    if (state === Prize.claimed) player.refuse('奖励已领取');
    giveAll(player, reward);
    winTitle(player, titleId(level));
    noble(player).claimed.push(level);
    player.send(Fakevip, 218004, { level, isReceivePrize: Prize.claimed });
  },
});

// Operating activities: their groups, and the rewards of their goals.
import { Activity } from '../../src/net/modules/activity.ts';
import { Recharge } from '../../src/net/modules/recharge.ts';
import { handIn, tellArk } from '../activities/ark.ts';
import { claim, claimed, runningActivity, tellGroup } from '../activities/goals.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { closePeriod, ranking } from '../activities/hall.ts';
import { ownRewards } from '../activities/ownRewards.ts';
import { draw, tellAccount, tellPurchases } from '../activities/purchases.ts';
import { bagChanged } from '../bag/Bag.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, closing, entering } from '../game/answers.ts';
import { weekEnds } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { whileHere } from '../game/presence.ts';
import { strengthened } from '../roles/growth.ts';
import { paid } from '../roles/payments.ts';
import { sampleTables } from '../tables.ts';

const CARNIVAL = 83;
const { activitys, activitygoals } = sampleTables();

const groups = new Set(Object.values(activitys).map((row) => row?.group));
/** Those whose goals the client shows. */
const asked = new WeakMap<Player, Set<number>>();
export const goalsEntering = entering('features', (player) => {
  const known = new Map<number, number>();
  for (const group of asked.get(player) ?? []) tellGroup(player, group, known);
});
/** What goals count has moved in some way: their dots light within the moment, however much moves at once. */
const MOMENT = 500;
const look = (player: Player): boolean => {
  goalsEntering.again(player);
  return false;
};
const moved = (player: Player): void => whileHere(player, MOMENT, look);
strengthened.push((player, body) => {
  if (body === 1) moved(player);
});
bagChanged.push(moved);
paid.push(moved);
export const activityAnswers = answers(Activity, {
  claim(player, activityId, type, goal) {
    const isGoal = (type || goal) && activitygoals[activityId];
    const give = isGoal ? undefined : ownRewards.get(runningActivity(player, activityId).showType);
    if (give) return give(player, activityId, type, goal);
    const row = claim(player, activityId, type, goal);
    giveAll(player, row.showReward, type === GoalType.balls ? undefined : row.cost);
    claimed(player, activityId, row);
  },
  askGroup(player, group) {
    if (groups.has(group)) asked.set(player, (asked.get(player) ?? new Set()).add(group));
    tellGroup(player, group);
    if (group === CARNIVAL) tellArk(player);
  },
  askHall: (player, period) => player.send(Activity, 4101, ranking(player, period)),
  handIn: (player, _showType, index) => handIn(player, index),
});
export const hallClosing = closing('hallOfFame', weekEnds, closePeriod);
export const purchaseAnswers = answers(Recharge, { claimPurchase: draw });
function tellPaid(player: Player): void {
  tellAccount(player);
  tellPurchases(player);
}
export const accountEntering = entering('features', tellPaid);

// Investments: paid once, with money or diamonds, and paid back day by day.
import { Activity } from '../../src/net/modules/activity.ts';
import { ShowType } from '../../src/tables/names/showTypes.ts';
import { splitNum } from '../../src/utils/packed.ts';
import { dayOfActivity } from '../../src/utils/rules/activityDays.ts';
import { activitiesOf, present } from '../activities/activitiesOf.ts';
import { calendarOf, counts, goalsMoved, runningActivity } from '../activities/goals.ts';
import { GoalType } from '../activities/goalTypes.ts';
import { ownRewards } from '../activities/ownRewards.ts';
import { giveAll } from '../bag/giveAll.ts';
import { spend } from '../bag/pay.ts';
import { answers, entering, part } from '../game/answers.ts';
import { dayOf } from '../game/days.ts';
import type { Player } from '../game/Player.ts';
import { paid } from '../roles/payments.ts';
import { sampleTables } from '../tables.ts';

const { activitys, payTZ } = sampleTables();
const DIAMOND = 2;
/** Days that were claimed, by activity; a plan that was not bought has none. */
const plans = part('payPlans', (): Record<number, number[] | undefined> => ({}));
/** The day on which something was invested. */
const invested = part('investments', (): Record<number, number | undefined> => ({}));

function tellPlan(player: Player, activityId: number): void {
  const claimed = plans(player)[activityId];
  const hasDrawList = present(payTZ[activityId]).map(({ day }) => Number(!!claimed?.includes(day)));
  player.send(Activity, 4018, { activityId, hasAttend: !!claimed, hasDrawList });
}
function claimDay(player: Player, activityId: number, day: number): void {
  const row = runningActivity(player, activityId);
  const claimed = plans(player)[activityId] ?? player.refuse('尚未激活');
  const plan = present(payTZ[activityId]).find((one) => one.day === day) ?? player.refuse('没有这个奖励');
  if (claimed.includes(day)) player.refuse('奖励已领取');
  if (dayOfActivity(row, calendarOf(player)) < day) player.refuse('尚未达成领取条件');
  giveAll(player, plan.reward);
  claimed.push(day);
  tellPlan(player, activityId);
}
ownRewards.set(ShowType.investment, (player, activityId) => {
  if (invested(player)[activityId]) player.refuse('已经投资过了');
  spend(player, `${DIAMOND}#${splitNum(activitys[activityId]?.param, '#')[1] ?? 0}`);
  invested(player)[activityId] = dayOf(player.game.now);
  player.send(Activity, 4019, { activityId, show: 1 });
  goalsMoved(player, GoalType.invested);
});
counts.set(GoalType.invested, (player, activityId) => {
  const since = invested(player)[activityId];
  return since ? dayOf(player.game.now) - since + 1 : 0;
});
paid.push((player, row) => {
  const plan = activitiesOf(ShowType.payInvestment).find(({ param }) => splitNum(param?.split('&')[0], '#')[0] === row.id);
  if (!plan || plans(player)[plan.id]) return false;
  plans(player)[plan.id] = [];
  tellPlan(player, plan.id);
  return true;
});

function tellPlans(player: Player): void {
  for (const { id } of activitiesOf(ShowType.payInvestment)) tellPlan(player, id);
}
export const investmentAnswers = answers(Activity, { claimInvestment: claimDay });
export const investmentsEntering = entering('features', (player) => {
  tellPlans(player);
  for (const activityId of Object.keys(invested(player))) player.send(Activity, 4019, { activityId: Number(activityId), show: 1 });
});

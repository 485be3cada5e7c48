// The task with an end: told from a certain level on, over after a week.
import { Activity } from '../../src/net/modules/activity.ts';
import { counts, goalBean, listed, taken } from '../activities/goals.ts';
import { BEGINS, FIRST, stageGoal, stages } from '../activities/stages.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, entering, part } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { counted } from '../roles/nobleLevel.ts';
import { sampleTables } from '../tables.ts';

const { activitygoals } = sampleTables();
export const TASK = 29;
const WEEK = 7 * 86_400_000;
/** The stage, and when it began; 0 as long as the role is too small for it. */
const task = part('stages', () => ({ stage: FIRST, since: 0 }));

for (const [at, { goals }] of stages.entries()) {
  listed.add(FIRST + at);
  counts.set(FIRST + at, (player, _activity, goal) => {
    const [one] = goals[goal - stageGoal(FIRST + at, 0)] ?? [];
    return one ? counted[one.of](player) : 0;
  });
}
/** Every goal of the stage is claimed. */
const isDone = (player: Player, stage: number): boolean =>
  (activitygoals[TASK] ?? []).every((goal) => goal.type !== stage || goalBean(player, TASK, goal).rewardState === 2);
function tell(player: Player): void {
  const own = task(player);
  if (player.role.level < BEGINS) return;
  own.since ||= player.game.now;
  const state = own.stage >= FIRST + stages.length ? 2 : Number(isDone(player, own.stage));
  const goalType = Math.min(own.stage, FIRST + stages.length - 1);
  player.send(Activity, 4014, { activityId: TASK, state, goalType, time: Math.ceil((own.since + WEEK) / 1000) });
}
export const stageEntering = entering('features', tell);
taken.push((player, activityId) => {
  if (activityId === TASK) stageEntering.again(player);
});
export const stageAnswers = answers(Activity, {
  claimLimitedTask(player) {
    const own = task(player);
    const { reward } = stages[own.stage - FIRST] ?? player.refuse('任务已全部完成');
    if (!own.since) player.refuse('活动尚未开始');
    if (player.game.now > own.since + WEEK) player.refuse('活动已结束');
    if (!isDone(player, own.stage)) player.refuse('尚未达成领取条件');
    giveAll(player, reward);
    own.stage++;
    tell(player);
  },
});

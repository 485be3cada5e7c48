// Rewards for the points of day and week.
import { Dailyactive } from '../../src/net/modules/dailyactive.ts';
import { calendarOf } from '../activities/goals.ts';
import { Trial } from '../activities/trialIds.ts';
import { advance, pointsOf, tellTrials, trialsOf } from '../activities/trials.ts';
import { giveAll } from '../bag/giveAll.ts';
import { answers, entering } from '../game/answers.ts';
import type { Player } from '../game/Player.ts';
import { sampleTables } from '../tables.ts';

const rewards = sampleTables().dailyReward;
const DAILY = 1;

/** Whoever is there at midnight has come today, too. */
function begin(player: Player): void {
  advance(player, Trial.login);
  tellTrials(player);
}
export const trialEntering = entering('features', begin);
export const trialAnswers = answers(Dailyactive, {
  claim(player, id) {
    const row = rewards[id] ?? player.refuse('没有这个奖励');
    const { openDay } = calendarOf(player);
    if (openDay < row.startTime || openDay > row.overTime) player.refuse('没有这个奖励');
    const own = trialsOf(player);
    const [drawn, points] = row.type === DAILY ? [own.daily, pointsOf(player)] : [own.weekly, own.weekPoint];
    if (drawn.includes(id)) player.refuse('奖励已领取');
    if (points < row.needPoints) player.refuse('活跃度不足');
    giveAll(player, row.reward);
    drawn.push(id);
    player.send(Dailyactive, 56003, { taskType: row.type, rewardDrawList: drawn });
  },
});

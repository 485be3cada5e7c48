import { GoalType } from '../../activities/goalTypes.ts';
import type { Rows } from '../../tables.ts';

type Goals = readonly (readonly [yuan: number, reward: string])[];
const told = (text: string) => `<font color='#f7d187'>${text}</font>`;
/** All that was ever recharged, in yuan. */
const ever = (goals: Goals, first = 1) =>
  goals.map(([yuan, showReward], i) => ({
    id: first + i,
    type: GoalType.ever,
    goal: yuan * 100,
    unit: 100,
    goalShow: `累计充值${told(`${yuan}元`)}`,
    showReward,
    link: '520#1',
  }));
const days = (rewards: readonly string[]) =>
  rewards.map((showReward, i) => ({
    id: i + 1,
    type: GoalType.rechargeDays,
    goal: i + 1,
    goalShow: `充值第${told(`${i + 1}天`)}`,
    showReward,
    link: '520#1',
  }));

export const rows: Rows<'activitygoals'> = {
  550: [
    { id: 1, type: GoalType.ever, goal: 1, goalShow: '充值任意金额', showReward: '6#100&3031#2&3041#20' },
    ...ever(
      [
        [30, '2#60&3032#1&3042#10'],
        [98, '2#100&3032#2&3044#3'],
        [1500, '2#500&3032#5&3044#10'],
      ],
      2,
    ),
  ],
  2411: ever([
    [500, '2#300&3032#3'],
    [1000, '2#500&3044#5'],
    [2000, '2#800&3044#10'],
    [5000, '2#2000&3032#20&39052#1'],
    [8000, '2#3000&3044#30'],
    [12_000, '2#5000&39053#2'],
  ]),
  2412: ever([
    [100, '6#500&3031#5'],
    [500, '2#100&3032#2'],
    [1000, '2#200&3042#30'],
    [2000, '2#500&3044#10'],
    [5000, '2#1000&39052#1'],
  ]),
  2413: [
    ...days(['6#60&3031#1', '6#60&3041#20', '6#100&3042#5', '2#30&3031#2', '2#30&3041#30', '2#60&3044#2', '2#100&3032#3']),
    ...ever(
      [
        [200, '2#200&3032#2'],
        [1000, '2#500&3044#5'],
        [3000, '2#1000&39051#1'],
      ],
      11,
    ),
  ],
};

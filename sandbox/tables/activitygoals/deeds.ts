import { GoalType } from '../../activities/goalTypes.ts';
import type { Rows } from '../../tables.ts';

type Goals = Rows<'activitygoals'>[number];
/** Each goal with its reward; the text has the number where the star is. */
const goals = (type: number, text: string, link: string, list: readonly (readonly [goal: number, reward: string])[], unit = 1): Goals =>
  list.map(([goal, showReward], i) => ({
    ...{ id: i + 1, goal, type, showReward, unit },
    goalShow: text.replace('*', `<font color='#f7d187'>${goal / unit}</font>`),
    ...(link && { link }),
  }));

/** What four steps of a growth line bring. */
const growth = (...steps: readonly [number, number, number, number]) => {
  const rewards = ['6#60&3031#1', '6#120&3041#20', '6#240&3042#10', '2#100&3044#5'] as const;
  return steps.map((step, i) => [step, rewards[i] ?? ''] as const);
};

export const rows: Rows<'activitygoals'> = {
  2362: goals(GoalType.power, '战力达到*', '501', [
    [20_000, '6#60&3031#1&3041#10'],
    [100_000, '6#120&3031#2&3041#20'],
    [500_000, '6#240&3032#1&3042#10'],
    [2_000_000, '2#100&3032#2&3044#5'],
  ]),
  2363: goals(GoalType.vip, '贵族等级达到*级', '546', [
    [1, '6#60&3031#1'],
    [3, '6#180&3032#1&3041#20'],
    [5, '2#60&3032#2&3042#10'],
    [8, '2#200&3044#10&3045#30'],
  ]),
  2375: goals(GoalType.vip, '贵族等级达到*级', '', [
    [2, '6#100&3041#10'],
    [4, '6#240&3032#1'],
    [6, '2#80&3042#10'],
  ]),
  2364: goals(GoalType.rebirth, '转生达到*转', '507', [
    [1, '6#100&3031#2&3041#20'],
    [2, '6#200&3032#1&3042#10'],
    [3, '2#60&3032#2&3044#5'],
    [5, '2#200&3044#10&3045#30'],
  ]),
  2365: goals(GoalType.kills, '击杀怪物*只', '549', [
    [10, '1#20000&3005#20'],
    [100, '6#60&3031#1&3041#10'],
    [300, '6#120&3032#1&3042#5'],
    [1000, '2#60&3044#3&3045#10'],
  ]),
  2366: goals(GoalType.loginDays, '累计登录*天', '', [
    [1, '6#60&3031#1'],
    [2, '6#120&3041#20'],
    [3, '6#180&3032#1'],
    [7, '2#60&3044#5'],
  ]),
  2367: goals(GoalType.spent, '累计消耗*灵符', '520', [
    [100, '6#60&3031#1'],
    [500, '6#180&3032#1&3041#20'],
    [2000, '2#100&3032#2&3042#20'],
    [5000, '2#300&3044#15&3045#50'],
  ]),
  2368: goals(
    GoalType.ever,
    '累计充值*元',
    '520#1',
    [
      [600, '6#60&3031#1&3041#10'],
      [9800, '2#60&3032#1&3042#10'],
      [64_800, '2#300&3032#3&3044#10'],
      [200_000, '2#1000&3044#30&3045#100'],
    ],
    100,
  ),
  2369: goals(GoalType.kills, '击杀怪物*只', '549', [
    [20, '1#30000&3005#30'],
    [200, '6#90&3031#2&3041#15'],
    [500, '6#200&3032#1&3042#10'],
    [2000, '2#100&3044#5&3045#20'],
  ]),
  2371: goals(GoalType.spent, '消耗*灵符', '520', [
    [200, '6#60&3031#1'],
    [1000, '6#200&3032#1&3042#5'],
    [3000, '2#150&3044#5'],
  ]),
  2372: goals(GoalType.pendant, '玉佩精炼达到*级', '513#4', growth(1, 3, 6, 10)),
  2373: goals(GoalType.weapons, '神兵总战力达到*', '305', [
    [300, '6#60&3031#1'],
    [1500, '6#180&3032#1&3042#5'],
    [3000, '2#100&3044#5&3045#10'],
  ]),
  2374: goals(GoalType.suits, '套装总战力达到*', '518', [
    [300, '6#60&3031#1'],
    [1500, '6#180&3032#1&3042#5'],
    [3000, '2#100&3044#5&3045#10'],
  ]),
  2376: goals(GoalType.rank, '军衔晋升*级', '557', growth(1, 3, 6, 10)),
  2377: goals(GoalType.cutting, '切割累计达到*星', '564', growth(5, 15, 30, 60)),
  2378: goals(GoalType.refining, '精炼总等级达到*级', '513#4', growth(10, 40, 80, 150)),
  2379: goals(GoalType.rebirth, '转生达到*转', '507', growth(1, 2, 4, 8)),
  2380: goals(GoalType.guardians, '守护总等级达到*星', '312', growth(10, 25, 60, 120)),
  2382: goals(GoalType.formation, '阵法达到*阶', '515', growth(1, 2, 4, 6)),
};

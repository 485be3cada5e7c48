import { GoalType } from '../../activities/goalTypes.ts';
import type { Rows } from '../../tables.ts';
import { equipmentId } from '../tiers.ts';

type Goals = Rows<'activitygoals'>[number];
const gold = (text: string | number) => `<font color='#f7d187'>${text}</font>`;
const DAYS = [1, 2, 3, 5, 7];
/** What was invested comes back on five days. */
const returns = (amounts: readonly number[]): Goals =>
  amounts.map((amount, i) => {
    const goal = DAYS[i] ?? 0;
    return { id: i + 1, goal, type: GoalType.invested, goalShow: `投资第${gold(goal)}天`, showReward: `2#${amount}&3041#${10 * (i + 1)}` };
  });
/** Pieces that are handed in; the goal is only their number. */
const pieces = (list: readonly (readonly [name: string, cost: string, showReward: string])[], count?: number): Goals =>
  list.map(([name, cost, showReward], i) => ({
    ...{ id: i + 1, goal: i + 1, type: GoalType.handedIn, goalShow: gold(name), cost, showReward },
    ...(count && { count }),
  }));
const one = (career: number, tier: number, slot: number): string => `${equipmentId(career, tier, slot)}#1`;
const recharges = [
  [6, '2#30&3031#1&3041#10'],
  [30, '2#150&3031#2&3042#10'],
  [98, '2#500&3032#2&3044#5'],
  [328, '2#1600&3032#5&3044#20&3045#30'],
] as const;

export const rows: Rows<'activitygoals'> = {
  418: pieces([
    ['破军刀', one(1, 2, 1), '2#60&3044#2'],
    ['霜语法杖', one(2, 2, 1), '2#60&3044#2'],
    ['太清拂尘', one(3, 2, 1), '2#60&3044#2'],
  ]),
  419: pieces(
    [
      ['铁锋剑', one(1, 0, 1), '3041#10&3031#1'],
      ['柳木法杖', one(2, 0, 1), '3041#10&3031#1'],
      ['桃木剑', one(3, 0, 1), '3041#10&3031#1'],
      ['青钢剑', one(1, 1, 1), '3041#20&3031#2'],
      ['流火法杖', one(2, 1, 1), '3041#20&3031#2'],
    ],
    30,
  ),
  420: pieces([
    ['镇岳重剑', one(1, 3, 1), '2#200&3044#10'],
    ['惊雷法杖', one(2, 3, 1), '2#200&3044#10'],
    ['七星古剑', one(3, 3, 1), '2#200&3044#10'],
  ]),
  421: pieces([
    ['青钢套装', [1, 4, 5].map((slot) => one(1, 1, slot)).join('&'), '2#100&3032#1'],
    ['破军套装', [1, 4, 5].map((slot) => one(1, 2, slot)).join('&'), '2#300&3032#3'],
  ]),
  2324: recharges.map(([yuan, showReward], i) => ({
    id: i + 1,
    goal: yuan * 100,
    type: GoalType.recharge,
    unit: 100,
    goalShow: `今日累计充值${gold(`${yuan}元`)}`,
    showReward,
    link: '520#1',
  })),
  2331: returns([200, 150, 150, 200, 300]),
  2332: returns([800, 600, 600, 900, 1400]),
};

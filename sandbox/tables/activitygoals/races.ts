import { GoalType } from '../../activities/goalTypes.ts';
import type { Rows } from '../../tables.ts';

type Goals = Rows<'activitygoals'>[number];
const levels = (link: string, goals: readonly (readonly [goal: number, showReward: string, count?: number])[]): Goals =>
  goals.map(([goal, showReward, count], at) => ({
    id: at + 1,
    goal,
    type: GoalType.level,
    goalShow: `达到<font color='#f7d187'>${goal}级</font>`,
    showReward,
    link,
    ...(count && { count }),
  }));

export const rows: Rows<'activitygoals'> = {
  2001: levels('', [
    [10, '1#20000&3003#20', 500],
    [30, '1#50000&3005#20&3031#1', 300],
    [50, '6#100&3031#2&3041#10', 200],
    [70, '6#200&3031#3&3042#10', 100],
    [85, '6#500&3032#1&3044#5', 50],
    [100, '2#200&3032#2&3044#10', 20],
  ]),
  2002: levels('', [
    [20, '1#30000&3003#30&3033#1&3022#5'],
    [40, '1#80000&3005#30&3031#2&3041#10&3022#5'],
    [60, '6#150&3006#30&3031#3&3041#20&3042#5'],
    [80, '6#300&3007#20&3031#5&3042#10&3044#3'],
    [90, '6#600&3008#20&3032#2&3044#6&3045#10'],
  ]),
  2003: levels('', [
    [60, '6#100&3041#10'],
    [80, '6#200&3042#10&8237#1'],
    [95, '6#400&3044#5'],
    [110, '2#100&3045#20'],
  ]),
};

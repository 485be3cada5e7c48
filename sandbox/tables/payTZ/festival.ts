import type { Rows } from '../../tables.ts';

const plan = (activityId: number, rewards: readonly string[]): Rows<'payTZ'>[number] =>
  Object.fromEntries(
    rewards.map((reward, i) => [i + 1, { activityId, day: i + 1, txt: `第<font color='#f7d187'>${i + 1}</font>天`, reward }]),
  );
export const rows: Rows<'payTZ'> = {
  2341: plan(2341, ['2#100&3031#1', '2#100&3041#20', '2#100&3042#5', '2#150&3031#2', '2#150&3044#3', '2#200&3045#10', '2#300&3032#2']),
  2342: plan(2342, ['2#300&3044#2', '2#300&3041#50', '2#300&3042#20', '2#400&3031#5', '2#400&3044#10', '2#500&3045#30', '2#900&3032#5']),
};

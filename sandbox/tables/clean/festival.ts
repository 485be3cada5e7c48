import type { Rows } from '../../tables.ts';

const tiers = (kind: number, name: string, list: readonly (readonly [condition: string, reward: string])[]): Rows<'clean'>[number] =>
  Object.fromEntries(
    list.map(([condition, reward], i) => {
      const id = kind * 100 + i + 1;
      return [id, { id, activityId: 2313, condition, name: `${name}·${'一二三四'[i]}档`, reward }];
    }),
  );
export const rows: Rows<'clean'> = {
  1: tiers(1, '首领讨伐', [
    ['10001', '3041#10&3031#1'],
    ['10040', '3041#20&3031#2'],
    ['10070', '3041#40&3031#3&3044#1'],
    ['10100', '3041#80&3031#5&3044#3'],
  ]),
  2: tiers(2, '密林狩猎', [
    ['10001', '3043#10&3042#2'],
    ['10050', '3043#20&3042#5'],
    ['10080', '3043#30&3042#10'],
  ]),
  3: tiers(3, '商路护送', [
    ['10020', '3045#3'],
    ['10060', '3045#8&3022#5'],
  ]),
  16: tiers(16, '迷失之岛', [
    ['20001', '3032#1'],
    ['10060', '3032#2&3046#1'],
  ]),
};

import type { Rows } from '../../tables.ts';

const goods = [
  ['3031#1', 80, 5],
  ['3032#1', 60, 10],
  ['3044#5', 240, 5],
  ['3042#10', 100, 10],
  ['3041#20', 80, 10],
  ['3045#10', 180, 5],
  ['3046#1', 50, 10],
  ['3022#10', 30, 10],
] as const;
export const rows: Rows<'trolley'> = {
  2312: Object.fromEntries(goods.map(([item, price, limit], i) => [i + 1, { id: i + 1, index: i + 1, item, price, limit }])),
};

// What the pick-up filter can leave lying; a row's number is that of its setting.
import type { Rows } from '../../tables.ts';

const group = (type: number, typeName: string, first: number, items: number[]) =>
  Object.fromEntries(items.map((itemid, i) => [first + i, { id: first + i, type, typeName, itemid }]));

export const rows: Rows<'pickup'> = {
  1: group(1, '药品', 4001, [3001, 3002, 3003, 3004, 3005, 3006]),
  2: group(2, '材料', 4021, [3041, 3042, 3043, 3044]),
};

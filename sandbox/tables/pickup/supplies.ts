// What the pick-up filter can leave lying; a row's number is that of its setting.
import type { Rows } from '../../tables.ts';

const group = (type: number, typeName: string, first: number, items: number[]) =>
  Object.fromEntries(items.map((itemid, i) => [first + i, { id: first + i, type, typeName, itemid }]));

export const rows: Rows<'pickup'> = {
  1: group(1, '药品', 4001, [3001, 3002, 3003, 3004, 3005, 3006]),
  2: group(2, '材料', 4021, [3041, 3042, 3043, 3044]),
  3: group(3, '传送道具', 4041, [3021, 3022, 8277, 404, 405, 407]),
  4: group(4, '宝箱', 4061, [3032, 3033]),
  5: group(5, '丹药', 4081, [3007, 3008, 3011, 3031]),
};

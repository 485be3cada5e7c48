import type { StoreRow } from '../../../src/tables/shops.ts';
import type { Rows } from '../../tables.ts';

const GOLD = 1;
const DIAMOND = 2;
/** The goods of the general shop: row, item, currency, price. */
const GOODS: readonly (readonly [id: number, itemId: number, moneyType: number, price: number | string, more?: Partial<StoreRow>])[] = [
  [101, 3001, GOLD, 50, { count: 10 }],
  [102, 3002, GOLD, 50, { count: 10 }],
  [103, 3003, GOLD, 200, { count: 10 }],
  [104, 3004, GOLD, 200, { count: 10 }],
  [105, 3005, GOLD, 800, { count: 10 }],
  [106, 3006, GOLD, 800, { count: 10 }],
  [107, 3011, DIAMOND, 10, { count: 5 }],
  [108, 3021, GOLD, 100],
  [109, 3022, GOLD, 100],
  [110, 407, DIAMOND, 5, { count: 5 }],
  [111, 3031, DIAMOND, '20#40#80', { singleLimit: '1#5', remind: 1 }],
  [112, 3032, DIAMOND, 60, { singleLimit: '4#3', remind: 1 }],
  [113, 410, DIAMOND, 100, { singleLimit: '0#10', remind: 1 }],
  [114, 3041, GOLD, 500, { count: 5 }],
  [115, 3042, DIAMOND, 8, { count: 5 }],
  [116, 3044, DIAMOND, 50, { remind: 1 }],
  [117, 3045, DIAMOND, 15],
  [118, 3047, DIAMOND, 300],
  [119, 8238, DIAMOND, 88],
  [120, 403, DIAMOND, 10, { count: 5 }],
  [121, 3051, DIAMOND, 200, { singleLimit: '1#1' }],
  [122, 3052, DIAMOND, 400, { singleLimit: '1#1' }],
  [123, 3053, DIAMOND, 600, { singleLimit: '1#1' }],
  [124, 4611, DIAMOND, 500],
  [125, 4732, DIAMOND, 300],
  [126, 8276, DIAMOND, 10, { count: 5 }],
  [127, 8237, DIAMOND, 50],
  [128, 8277, GOLD, 100],
  [129, 404, GOLD, 100],
  [130, 405, GOLD, 100],
  [3112, 8236, DIAMOND, 60],
  [141, 92001, GOLD, 1000],
  [142, 92002, GOLD, 1000],
  [143, 92003, GOLD, 1000],
  [144, 92004, DIAMOND, 30],
  [145, 92005, GOLD, 1500],
  [146, 92006, DIAMOND, 15],
  [147, 92007, DIAMOND, 20],
  [148, 92008, DIAMOND, 20],
  [149, 92011, DIAMOND, 15],
  [150, 92012, DIAMOND, 10],
  [151, 92013, DIAMOND, 25],
];
export const rows: Rows<'store'> = Object.fromEntries(
  GOODS.map(([id, itemId, moneyType, price, more], index) => [id, { id, index, sellId: 1, itemId, moneyType, price, ...more }]),
);

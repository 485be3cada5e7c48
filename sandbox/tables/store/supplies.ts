import { StoreData } from '../../../src/data/StoreData.ts';
import type { StoreRow } from '../../../src/tables/shops.ts';
import { GREAT_HEALING_STONE, HEALING_STONE } from '../../roles/healing.ts';
import type { Rows } from '../../tables.ts';
import { BEADS, HEART } from '../item/bodies.ts';
import { DEW_BOX } from '../item/boxes.ts';

const GOLD = 1;
const DIAMOND = 2;
/** The goods of the mall by shop, those first that most come for: row, item, currency, price. */
const GOODS: Record<
  number,
  readonly (readonly [id: number, itemId: number, moneyType: number, price: number | string, more?: Partial<StoreRow>])[]
> = {
  [StoreData.Store_Prop]: [
    [101, 3001, GOLD, 200, { count: 10 }],
    [102, 3002, GOLD, 200, { count: 10 }],
    [103, 3003, GOLD, 800, { count: 10 }],
    [104, 3004, GOLD, 800, { count: 10 }],
    [105, 3005, GOLD, 3200, { count: 10 }],
    [106, 3006, GOLD, 3200, { count: 10 }],
    [107, 3011, DIAMOND, 10, { count: 5 }],
    [108, 3021, GOLD, 100],
    [109, 3022, GOLD, 100],
    [110, 407, DIAMOND, 5, { count: 5 }],
    [111, 3031, DIAMOND, '100#120#160', { singleLimit: '1#5', remind: 1 }],
    [112, 3032, DIAMOND, 60, { singleLimit: '4#3', remind: 1 }],
    [131, 3071, DIAMOND, 20],
    [126, 8276, DIAMOND, 10, { count: 5 }],
    [138, HEALING_STONE, GOLD, 20_000],
    [139, GREAT_HEALING_STONE, DIAMOND, 60],
    [128, 8277, GOLD, 100],
    [129, 404, GOLD, 100],
    [130, 405, GOLD, 100],
  ],
  [StoreData.Store_Tools]: [
    [113, 410, DIAMOND, 100, { singleLimit: '0#10', remind: 1 }],
    [118, 3047, DIAMOND, 300],
    [119, 8238, DIAMOND, 88],
    [161, DEW_BOX, DIAMOND, 60, { singleLimit: '1#1' }],
    [133, 3073, DIAMOND, 50, { singleLimit: '1#5' }],
    [162, 3077, GOLD, 20_000, { singleLimit: '1#1' }],
    [140, 3079, GOLD, 5_000, { singleLimit: '1#3' }],
    [152, 3078, GOLD, 10_000, { singleLimit: '1#3' }],
    [121, 3051, DIAMOND, 200, { singleLimit: '1#1', buyCondition: '10080' }],
    [122, 3052, DIAMOND, 400, { singleLimit: '1#1', buyCondition: '10080' }],
    [123, 3053, DIAMOND, 600, { singleLimit: '1#1', buyCondition: '10080' }],
    [3112, 8236, DIAMOND, 60, { buyCondition: '10080' }],
    [163, HEART, DIAMOND, 600, { singleLimit: '0#2' }],
    [164, BEADS, DIAMOND, 600, { singleLimit: '0#2' }],
    [132, 3072, DIAMOND, 60],
    [134, 3074, DIAMOND, 30],
    [135, 3075, DIAMOND, 30],
    [136, 3076, DIAMOND, 300],
    [124, 4611, DIAMOND, 500],
    [125, 4732, DIAMOND, 300],
    [120, 403, DIAMOND, 10, { count: 5 }],
  ],
  [StoreData.Store_Materials]: [
    [114, 3041, GOLD, 500, { count: 5 }],
    [115, 3042, DIAMOND, 8, { count: 5 }],
    [116, 3044, DIAMOND, 50, { remind: 1 }],
    [117, 3045, DIAMOND, 15],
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
  ],
};
export const rows: Rows<'store'> = Object.fromEntries(
  Object.entries(GOODS).flatMap(([shop, goods]) =>
    goods.map(([id, itemId, moneyType, price, more], index) => [
      id,
      { id, index, sellId: Number(shop), itemId, moneyType, price, ...more },
    ]),
  ),
);

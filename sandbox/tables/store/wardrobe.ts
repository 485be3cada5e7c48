// What the mall has for the wardrobe: mounts, what pieces grow with, the pieces.
import { StoreData } from '../../../src/data/StoreData.ts';
import type { Rows } from '../../tables.ts';
import { garments, HALOS, SAND, SILK } from '../item/wardrobe.ts';

const DIAMOND = 2;
const GOODS: readonly (readonly [itemId: number, price: number, count?: number])[] = [
  // Mounts.
  [96901, 100],
  [96902, 200],
  [3109, 300],
  [SILK, 4, 10],
  [SAND, 2, 10],
  // The later ones of a kind give more.
  ...garments.filter((id) => id < 96901).map((id) => [id, 100 * (id % 10)] as const),
  ...[3101, 3102, 3103, 3104, 3105].map((id) => [id, 300] as const),
  [4602, 100],
  ...HALOS.map((id) => [id, 600] as const),
  ...[3111, 3112, 3113, 3114, 3115, 3116].map((id) => [id, 800] as const),
  [4601, 1200],
];
export const rows: Rows<'store'> = Object.fromEntries(
  GOODS.map(([itemId, price, count = 1], i) => [
    201 + i,
    { id: 201 + i, index: i, sellId: StoreData.Store_Looks, itemId, moneyType: DIAMOND, price, count },
  ]),
);

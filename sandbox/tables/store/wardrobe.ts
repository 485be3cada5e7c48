// What the general shop has for the wardrobe, after everything else.
import type { Rows } from '../../tables.ts';
import { garments, HALOS, SAND, SILK } from '../item/wardrobe.ts';

const DIAMOND = 2;
const GOODS: readonly (readonly [itemId: number, price: number, count?: number])[] = [
  [SILK, 4, 10],
  [SAND, 2, 10],
  ...[3101, 3102, 3103, 3104, 3109].map((id) => [id, 300] as const),
  ...[3111, 3112, 3113].map((id) => [id, 800] as const),
  [4602, 100],
  [4601, 1200],
  ...HALOS.map((id) => [id, 600] as const),
  ...[3114, 3115, 3116].map((id) => [id, 800] as const),
  // The later ones of a kind give more.
  ...garments.map((id) => [id, 100 * (id % 10)] as const),
];
export const rows: Rows<'store'> = Object.fromEntries(
  GOODS.map(([itemId, price, count = 1], i) => [
    201 + i,
    { id: 201 + i, index: 200 + i, sellId: 1, itemId, moneyType: DIAMOND, price, count },
  ]),
);

// What the mall sells for the eyes of a formation.
import { StoreData } from '../../../src/data/StoreData.ts';
import type { Rows } from '../../tables.ts';
import { EYE_SLOTS, eyeId, SAND } from '../arrayEyes.ts';

const GOODS = [[SAND, 20], ...EYE_SLOTS.map((slot) => [eyeId(1, slot), 260])] as const;
export const rows: Rows<'store'> = Object.fromEntries(
  GOODS.map(([itemId = 0, price = 0], at) => [
    470 + at,
    { id: 470 + at, index: 100 + at, sellId: StoreData.Store_Relics, itemId, moneyType: 2, price },
  ]),
);

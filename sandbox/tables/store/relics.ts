// Old things that the mall sells one by one.
import { StoreData } from '../../../src/data/StoreData.ts';
import type { Rows } from '../../tables.ts';
import { familyPieceId } from '../item/families.ts';

const DIAMOND = 2;
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
const SLOTS = [...range(11, 20), ...range(21, 28), ...range(31, 40)];
export const rows: Rows<'store'> = Object.fromEntries(
  SLOTS.map((slot, at) => [
    400 + slot,
    {
      id: 400 + slot,
      index: 60 + at,
      sellId: StoreData.Store_Relics,
      itemId: familyPieceId(slot),
      moneyType: DIAMOND,
      price: slot < 21 ? 300 : 500,
    },
  ]),
);

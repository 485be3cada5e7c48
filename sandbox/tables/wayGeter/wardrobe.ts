// Where fame is earned, and what the shop sells for the wardrobe.
import type { Rows } from '../../tables.ts';
import { rows as shop } from '../store/wardrobe.ts';

export const rows: Rows<'wayGeter'> = {
  19: { iconLink: '15', bset: 1 },
  ...Object.fromEntries(Object.values(shop).map((row) => [row?.itemId, { iconLink: '29', bset: 1, storeId: String(row?.id) }])),
};

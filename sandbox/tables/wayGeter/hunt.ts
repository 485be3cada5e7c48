import type { Rows } from '../../tables.ts';
import { rows as shops } from '../store/shops.ts';

const sold = (itemId: number) =>
  Object.values(shops)
    .filter((row) => row.itemId === itemId)
    .map(({ id }) => id)
    .join('#');
export const rows: Rows<'wayGeter'> = { 72: { storeId: sold(72) } };

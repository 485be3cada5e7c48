import type { Rows } from '../../tables.ts';
import { rows as shops } from '../store/shops.ts';

const sold = (itemId: number) =>
  Object.values(shops)
    .filter((row) => row.itemId === itemId)
    .map(({ id }) => id)
    .join('#');
/** What hunting grounds and bosses bring besides. */
const EARNED = [7, 13, 20, 39, 41, 3022812, 3024353];
export const rows: Rows<'wayGeter'> = {
  72: { storeId: sold(72) },
  ...Object.fromEntries(EARNED.map((id) => [id, { iconLink: '4&5&15', bset: 2 }])),
};

import type { Rows } from '../../tables.ts';
import { COINS } from '../../world/beasts.ts';
import { rows as shops } from '../store/shops.ts';

const sold = (itemId: number) =>
  Object.values(shops)
    .filter((row) => row.itemId === itemId)
    .map(({ id }) => id)
    .join('#');
export const rows: Rows<'wayGeter'> = {
  72: { storeId: sold(72) },
  7: { iconLink: '20', bset: 1 },
  3024353: { iconLink: '26', bset: 1 },
  // Leaders bring them.
  ...Object.fromEntries(COINS.map((id) => [id, { iconLink: '4&15', bset: 2 }])),
};

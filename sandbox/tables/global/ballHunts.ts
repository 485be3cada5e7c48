import { BALLS, CRYSTALS, KEY, PRICES, rateBox, rates } from '../../activities/ballHunts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  402: { value: PRICES[BALLS] },
  405: { value: PRICES[CRYSTALS] },
  407: { value: `${KEY}#${KEY}` },
  /** The chances of the ball hunt. */
  40201: { value: rates.map(([rate], i) => `${rate}#${rateBox(i)}`).join('&') },
};

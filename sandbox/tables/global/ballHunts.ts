import { GlobalId } from '../../../src/tables/names/global.ts';
import { BALLS, CRYSTALS, KEY, PRICES, rateBox, rates } from '../../activities/ballHunts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.ballHuntPrices]: { value: PRICES[BALLS] },
  [GlobalId.crystalHuntPrices]: { value: PRICES[CRYSTALS] },
  [GlobalId.huntKeys]: { value: `${KEY}#${KEY}` },
  [GlobalId.ballHuntRates]: { value: rates.map(([rate], i) => `${rate}#${rateBox(i)}`).join('&') },
};

import { CRYSTALS, crystalPrizes } from '../../activities/ballHunts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'xunbaoAct'> = {
  [CRYSTALS]: Object.fromEntries(crystalPrizes.map((itemid, i) => [i + 1, { index: i + 1, itemid }])),
};

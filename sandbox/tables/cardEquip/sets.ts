import { byCareer } from '../../roles/lines.ts';
import type { Rows } from '../../tables.ts';
import { pieces } from '../warriors.ts';

export const rows: Rows<'cardEquip'> = Object.fromEntries(
  [0, 1].map((tier) => {
    const subType = pieces.filter((piece) => piece.tier === tier).map(({ id }) => id);
    return [
      tier + 1,
      { type: 1, subType: subType.join('#'), rank: tier + 1, attribute: byCareer({ hp: 1500 * (tier + 1), attack: 60 * (tier + 1) }) },
    ];
  }),
);

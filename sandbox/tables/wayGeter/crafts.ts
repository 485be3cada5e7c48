import { fragmentId } from '../../roles/weapons.ts';
import type { Rows } from '../../tables.ts';
import { GOLD_PILL } from '../alchemy.ts';
import { gemId } from '../gems.ts';

/** Where the materials of crafts are found. */
const PLACES: Record<string, readonly number[]> = {
  '2': [93411, 93404],
  '18': [93406, 93421],
  '3': [93401, 93410, 93422, gemId(20, 1), gemId(21, 1), 39055],
  '5': [93402, 93403, 93413, 93501, 93502, 93511, 93521, gemId(22, 1)],
  '17': [gemId(23, 1), gemId(24, 1), fragmentId(1, 1), fragmentId(2, 1), 39056],
  '4': [GOLD_PILL, 2900201, 2900202, 2900203, 93405, 93407, 93408, 93409, 93412, 93414, 93423, 93503, 93504, 93512, 93513],
};
export const rows: Rows<'wayGeter'> = Object.fromEntries(
  Object.entries(PLACES).flatMap(([iconLink, ids]) => ids.map((id) => [id, { iconLink, bset: 1 }])),
);

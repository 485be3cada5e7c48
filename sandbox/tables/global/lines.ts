import { GlobalId } from '../../../src/tables/names/global.ts';
import { THUNDER_PARTS } from '../../roles/thunder.ts';
import type { Rows } from '../../tables.ts';
import { BEADS, HEART } from '../item/bodies.ts';

export const rows: Rows<'global'> = {
  [GlobalId.thunderParts]: { value: THUNDER_PARTS.join('#') },
  [GlobalId.dragonPartsOpen]: { value: '10065' },
  [GlobalId.dragonPatternsOpen]: { value: '10001' },
  [GlobalId.awakeningAttributes]: { value: '50' },
  [GlobalId.treasureItems]: { value: `${HEART}#${BEADS}` },
};

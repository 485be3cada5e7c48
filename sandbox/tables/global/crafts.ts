import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.inscriptionHoles]: { value: '93406#5|93406#15|93406#30' },
};

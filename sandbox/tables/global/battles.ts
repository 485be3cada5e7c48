import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.prizeCarrier]: { value: '18009' },
};

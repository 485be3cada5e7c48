import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.offlineCards]: { value: '5#60005&18#60018' },
  [GlobalId.mineSpots]: { value: '6#10&5' },
  [GlobalId.mineDigs]: { value: '6#20&5' },
  [GlobalId.mineRewards]: { value: '1#2000&3041#5&3042#2&3045#4&3044#1&39053#1' },
};

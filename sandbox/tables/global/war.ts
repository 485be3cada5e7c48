import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.godsWarTitles]: { value: '1421#1422#1423' },
  [GlobalId.godsWarPoints]: { value: '50#10#1' },
  [GlobalId.nationWarDays]: { value: '1#7' },
  [GlobalId.nationWarBattles]: { value: '1#7' },
  [GlobalId.nationWarPlatforms]: { value: '1#2#3' },
  [GlobalId.sealPrice]: { value: '2#30' },
  [GlobalId.sealPurchases]: { value: '3' },
  [GlobalId.altarCalls]: { value: '10001' },
  [GlobalId.worldBossBonuses]: { value: '1#2000&50-1#6000&100-1#12000&200' },
  [GlobalId.worldBossLooks]: { value: '161#162#163' },
  [GlobalId.worldBosses]: { value: '161' },
};

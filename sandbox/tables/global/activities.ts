import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

const models = '30201#30202#30203';
export const rows: Rows<'global'> = {
  [GlobalId.firstPurchases]: { value: '2120' },
  [GlobalId.firstPurchaseLooks]: { value: [models, models, models].join('&') },
  [GlobalId.specialBossStay]: { value: '600' },
  [GlobalId.firstPurchasesElsewhere]: { value: '' },
  [GlobalId.rebateEnd]: { value: '2#200&3031#5' },
  [GlobalId.tabActivities]: { value: '2375' },
};

import { HALL_PLACES } from '../../activities/hallPlaces.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'activityranks'> = {
  2110: HALL_PLACES.map(({ least, ...band }) => ({ ...band, rankNeedDesc: `累计消耗<font color='#f7d187'>${least}</font>灵符可上榜` })),
};

import { SECONDS, SITE } from '../../events/digSites.ts';
import { events } from '../../events/places.ts';
import { digSite } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'duplicate'> = {
  [SITE]: { id: SITE, mapId: digSite.id, name: '寻宝天书', duplicateType: 17, totalTime: SECONDS },
  ...Object.fromEntries(events.map((one) => [one.id, one])),
};

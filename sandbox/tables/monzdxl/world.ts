import { castles, PALACE_GATE } from '../../maps/battlefields.ts';
import { maps } from '../../maps/maps.ts';
import type { Rows } from '../../tables.ts';
import { beasts, STATUE } from '../../world/beasts.ts';

const leads = new Set(beasts.filter((one) => one.leads).map(({ look }) => look.id));
/** Where the leaders of the beasts stand, and the statues that are besieged. */
export const rows: Rows<'monzdxl'> = Object.fromEntries([
  ...castles.map(({ id }) => [id, { [STATUE]: PALACE_GATE }]),
  ...Object.values(maps).flatMap(({ id, haunts }) => {
    const bosses = haunts.filter(({ monsterId }) => leads.has(monsterId));
    return bosses.length ? [[id, Object.fromEntries(bosses.map(({ monsterId, x, y }) => [monsterId, { x, y }]))]] : [];
  }),
]);

// The portals between the sandbox's maps.
import { maps } from '../../maps/maps.ts';
import type { Rows } from '../../tables.ts';

const all = Object.values(maps).flatMap((map) => map.portals.map((portal) => ({ mapId: map.id, ...portal })));

export const rows: Rows<'transfer'> = Object.fromEntries(
  all.map(({ mapId, x, y, to }, i) => [i + 1, { id: i + 1, mapId, x, y, toMapId: to.mapId, toX: to.x, toY: to.y }]),
);

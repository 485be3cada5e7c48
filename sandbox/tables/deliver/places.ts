import { maps } from '../../maps/maps.ts';
import { places } from '../../npcs/places.ts';
import type { Rows } from '../../tables.ts';

/** A condition for each level stands under 10000 and more. */
export const rows: Rows<'deliver'> = Object.fromEntries(
  Object.entries(places).map(([id, { name, mapId, x, y, level, npcId, monster }]) => [
    id,
    {
      ...{ id: Number(id), name, condition: String(10000 + level), toMapId: mapId, toX: x, toY: y },
      ...(npcId ? { npcId } : maps[mapId]?.haunts.length && { hunt: 1, ...(monster && { monster }) }),
    },
  ]),
);

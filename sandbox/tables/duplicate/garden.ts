import { garden } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

export const GARDEN = 29001;
export const rows: Rows<'duplicate'> = {
  [GARDEN]: { id: GARDEN, mapId: garden.id, name: garden.name, duplicateType: 29, condition: '10040' },
};

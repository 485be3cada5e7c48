import { guardedHall } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'mapPlay'> = {
  [guardedHall.id]: { id: guardedHall.id, name: guardedHall.name, mapType: 49, monsterId: 158, nbValue: 25, condition: '10050' },
};

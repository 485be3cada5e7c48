import { island, summit } from '../../maps/battlefields.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'mapPlay'> = {
  [summit.id]: { id: summit.id, mapType: 33, name: '鸿蒙灵气' },
  [island.id]: { id: island.id, mapType: 37, name: '仙岛争夺' },
};

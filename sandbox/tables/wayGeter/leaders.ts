import { GUARDIANS } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';
import { heirloomsOf } from '../../world/beasts.ts';

/** What only one leader leaves is won where he lives: leaders and rows of `iconLinker`. */
const HOMES: readonly (readonly [leader: number, way: number])[] = [
  [110, 4],
  [123, 19],
  [124, 19],
  ...GUARDIANS.map((leader, i) => [leader, 21 + i] as const),
];
export const rows: Rows<'wayGeter'> = Object.fromEntries(
  HOMES.flatMap(([leader, way]) => heirloomsOf(leader).map((id) => [id, { iconLink: String(way), bset: 1 }])),
);

import { GUARDIANS } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';
import { heirloomsOf } from '../../world/beasts.ts';

/** What only one leader leaves is won where he lives, or by whom one is let in there: leaders and rows of `iconLinker`. */
const HOMES: readonly (readonly [leader: number, way: number])[] = [
  [110, 4],
  [123, 19],
  [124, 19],
  [158, 28],
  ...[182, 242, 243, 244, 245].map((leader) => [leader, 27] as const),
  ...GUARDIANS.map((leader, i) => [leader, 21 + i] as const),
];
export const rows: Rows<'wayGeter'> = Object.fromEntries(
  HOMES.flatMap(([leader, way]) => heirloomsOf(leader).map((id) => [id, { iconLink: String(way), bset: 1 }])),
);

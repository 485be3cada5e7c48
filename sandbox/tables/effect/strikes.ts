// What leaders' own strikes show on the ground, see sandbox/art/strikes.ts.
import type { Rows } from '../../tables.ts';
import { CAUGHT } from '../../world/buffs.ts';
import { Shown } from '../../world/strikes.ts';

/** Swells for as long as one has time to step away. */
const sound = 27;
const [CELL, NEAR, WIDE, WEB, QUAKE] = [4501, 4502, 4503, 4504, 4505];
export const rows: Rows<'effect'> = Object.fromEntries(
  [
    { id: Shown.cell, model: CELL, flat: 1 },
    { id: Shown.line, model: CELL, flat: 1, sound },
    { id: Shown.near, model: NEAR, flat: 1, sound },
    { id: Shown.wide, model: WIDE, flat: 1, sound },
    { id: Shown.web, model: WEB, flat: 1 },
    { id: CAUGHT, model: WEB, scale: 55 },
    { id: Shown.quake, model: QUAKE, flat: 1 },
    { id: Shown.gust, model: 17_022, scale: 40 },
  ].map((row) => [row.id, row]),
);

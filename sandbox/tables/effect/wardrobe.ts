// Footprints, and the light that formations throw on the map.
import { footLight, STAGES } from '../../roles/looks.ts';
import type { Rows } from '../../tables.ts';

const coloured = (first: number, count: number, picture: number, ox: number, oy: number) =>
  Array.from({ length: count }, (_, i) => ({ id: first + i, model: 10_000 + picture + (i % 10) * 1000, ox, oy, flat: 1 }));
export const rows: Rows<'effect'> = Object.fromEntries(
  [
    ...Array.from({ length: STAGES + 1 }, (_, stage) => ({ id: footLight(stage), model: 10_028 + stage * 1000, flat: 1 })),
    ...coloured(721, 6, 18, 215, 185),
    ...coloured(740, STAGES + 1, 19, 160, 150),
  ].map((row) => [row.id, row]),
);

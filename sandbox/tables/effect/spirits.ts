import { guardianEffect, guardians, spiritEffect, spirits } from '../../roles/spirits.ts';
import type { Rows } from '../../tables.ts';

/** All are about as tall in a window, whatever they are on the map. */
const SCALE: Record<number, number> = {
  ...{ 4110: 115, 4010: 115, 4103: 215, 4009: 150 },
  ...{ 4109: 140, 4108: 185, 4107: 205, 4005: 215 },
};
const row = (id: number, model: number) => [id, { id, model, scale: SCALE[model] ?? 240 }] as const;
export const rows: Rows<'effect'> = Object.fromEntries([
  ...spirits.map(({ model }, i) => row(spiritEffect(i + 1), model)),
  ...guardians.map(({ model }, i) => row(guardianEffect(i + 1), model)),
]);

import { guardianEffect, guardians, spiritEffect, spirits } from '../../roles/spirits.ts';
import type { Rows } from '../../tables.ts';

/** Small beasts are shown larger. */
const SCALE: Record<number, number> = { 4110: 90, 4010: 90, 4009: 100, 4109: 100 };
const row = (id: number, model: number) => [id, { id, model, scale: SCALE[model] ?? 150 }] as const;
export const rows: Rows<'effect'> = Object.fromEntries([
  ...spirits.map(({ model }, i) => row(spiritEffect(i + 1), model)),
  ...guardians.map(({ model }, i) => row(guardianEffect(i + 1), model)),
]);

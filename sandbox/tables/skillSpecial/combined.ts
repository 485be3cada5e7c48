import type { Rows } from '../../tables.ts';

/** How often, in per cent, the skill of player and hero together strikes twice as hard. */
export const DOUBLES: Readonly<Record<number, number>> = { 45901: 20, 45902: 40 };
export const rows: Rows<'skillSpecial'> = Object.fromEntries(
  Object.entries(DOUBLES).map(([id, chance]) => [id, { id: Number(id), desc: `合击有${chance}%几率造成双倍伤害` }]),
);

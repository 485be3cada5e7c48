// The experience that each level asks: minutes at first, evenings later.
import type { Rows } from '../../tables.ts';

export const MOST = 150;
/** From 50 on each level asks more evenings. */
const later = (level: number) => 1 + Math.max(0, level - 50) ** 2 / 100;
export const upgrade = (level: number) => Math.round(((30 * level ** 2.4 + 100) * later(level)) / 10) * 10;

export const rows: Rows<'level'> = Object.fromEntries(
  Array.from({ length: MOST }, (_, i) => [i + 1, { upgrade: upgrade(i + 1), heroUpgrade: Math.round(upgrade(i + 1) * 0.6) }]),
);

import type { Rows } from '../../tables.ts';
import { bySlot, gains, levels, MAIN } from '../gains.ts';

const STONE = 92002;
export const rows: Rows<'jinglian'> = bySlot(MAIN, (slot) =>
  levels(12, (level) => ({ attribute: gains(slot, 6 * level), cost: `${STONE}#${level}`, chance: Math.max(3000, 10_500 - level * 700) })),
);

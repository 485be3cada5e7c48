import type { Rows } from '../../tables.ts';
import { bySlot, gains, levels, MAIN } from '../gains.ts';

const STONE = 92011;
export const rows: Rows<'lianhun'> = bySlot(MAIN, (slot) =>
  levels(5, (level) => ({ attribute: gains(slot, 20 * level), cost: `${STONE}#${level * 3}`, chance: 9000 - level * 1500 })),
);

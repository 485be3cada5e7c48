import type { Rows } from '../../tables.ts';
import { EYE_SLOTS, SAND } from '../arrayEyes.ts';
import { bySlot, gains, levels } from '../gains.ts';

export const rows: Rows<'ronglian'> = bySlot(EYE_SLOTS, (slot) =>
  levels(10, (level) => ({ cost: `${SAND}#${level * 2}`, attribute: gains(slot, 6 * level), condition: `${10058 + level * 3}` })),
);

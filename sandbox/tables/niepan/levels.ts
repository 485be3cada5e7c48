import type { Rows } from '../../tables.ts';
import { bySlot, gains, levels, toldGains } from '../gains.ts';
import { NIRVANA_SLOTS } from '../nirvana.ts';

const MOST = 9;
const SHINES = 656;
export const rows: Rows<'niepan'> = bySlot(NIRVANA_SLOTS, (slot) =>
  levels(MOST, (level) => ({
    level,
    condition: 10_000 + 40 + level * 5,
    condition1: 70_000 + 40 + level * 5,
    itemid: `93402#${level * 4}`,
    heroCost: `93402#${level * 4}`,
    attribute: gains(slot, level * 5),
    text: toldGains(slot, level * 5),
    ...(level > 6 && { effect: SHINES }),
  })),
);

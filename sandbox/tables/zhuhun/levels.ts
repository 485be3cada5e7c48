import { WAKES } from '../../roles/wakes.ts';
import type { Rows } from '../../tables.ts';
import { bySlot, gains, levels } from '../gains.ts';

const JADE = 92006;
export const rows: Rows<'zhuhun'> = bySlot(
  WAKES.map(({ slot }) => slot),
  (slot) => {
    const sort = WAKES.findIndex((one) => one.slot === slot);
    const { icon: specialIcon, gives } = WAKES[sort] as (typeof WAKES)[number];
    return levels(8, (level) => {
      const needs = level > 1 ? Math.min(100, 50 + level * 5) : 25;
      return {
        ...{ type: slot, level, sort, attribute: gains(slot, 12 * level), cost: `${JADE}#${level * 2}` },
        ...{ condition: `${10000 + needs}`, condition1: `${70000 + needs}`, specialIcon, specialTips: gives(level).says },
      };
    });
  },
);

import type { Rows } from '../../tables.ts';

export const rows: Rows<'open_level'> = {
  /** Summoning a hero. */
  764: { 0: { openCondition: '10010', tips: '等级达到10级后可召唤英雄' } },
};

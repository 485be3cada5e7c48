import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** For automatic use: potions, the last that is there first, instant potions, stones that lead elsewhere, stones that lead home; and the pauses between two in milliseconds. */
  60004: { value: '3002#3004#3006#3001#3003#3005#3007#3008|3011|3021|3022' },
  60005: { value: '5000#10000#30000#30000' },
  /** Potions drink themselves: nobody is asked to use one. */
  60008: { value: '3001#3003#3005#3007|3002#3004#3006#3008' },
  /** The plain body and the common cool-down of each career. */
  60012: { value: '9003#9003#9003' },
  /** What doubles a combined skill, by its level. */
  60013: { value: '45901#45902#45903' },
  60014: { value: '800#1000#1000' },
};

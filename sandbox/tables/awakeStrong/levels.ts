import type { Rows } from '../../tables.ts';

/** Spirit dust pays for it. */
const DUST = 3045;
const gives = (level: number) => `1#${level * 150}|63#${level * 3}|64#${level * 3}|65#${level * 2}|66#${level * 2}`;

export const rows: Rows<'awakeStrong'> = Object.fromEntries(
  Array.from({ length: 10 }, (_, i) => {
    const cost = `${DUST}#${(i + 1) * 2}`;
    return [i + 1, { attribute: gives(i + 1), attribute1: gives(i + 1), cost, cost1: cost }];
  }),
);

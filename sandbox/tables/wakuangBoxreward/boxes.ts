import type { Rows } from '../../tables.ts';

export const rows: Rows<'wakuangBoxreward'> = {
  1: { needPoints: 30 },
  2: { needPoints: 80 },
  3: { needPoints: 150 },
  4: { needPoints: 260 },
};

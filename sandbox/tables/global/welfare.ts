import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  /** The cards that add to offline gains, each with its buff. */
  37201: { value: '5#60005&18#60018' },
  /** Another set of spots, and another dig: the price, and how often a day. */
  42610: { value: '6#10&5' },
  42611: { value: '6#20&5' },
  /** What the mine may bring. */
  42612: { value: '1#2000&3041#5&3042#2&3045#2&3044#1&39053#1' },
};

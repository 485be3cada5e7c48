import type { Rows } from '../../tables.ts';

const models = '30201#30202#30203';
export const rows: Rows<'global'> = {
  /** The activity of the first purchases, and what stands beside its offers, by career. */
  32105: { value: '2120' },
  32104: { value: [models, models, models].join('&') },
  /** How long the special boss stays, in seconds. */
  38601: { value: '600' },
};

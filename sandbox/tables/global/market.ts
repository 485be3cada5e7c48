import type { Rows } from '../../tables.ts';

const DAY = 86_400;
const today = Math.floor(new Date().setHours(0, 0, 0, 0) / 1000);
export const rows: Rows<'global'> = {
  /** The currencies in which one may ask for something. */
  28609: { value: '2#20' },
  /** When all servers share an auction. */
  28610: { value: `${today - DAY}#${today + 3 * DAY}` },
};

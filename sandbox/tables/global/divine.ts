import { BEASTS } from '../../roles/beasts.ts';
import type { Rows } from '../../tables.ts';
import { WEAPON_SOUL } from '../item/divine.ts';

export const rows: Rows<'global'> = {
  /** Sacred beasts: names, from when on the best slot of each opens, and when slots can be strengthened. */
  29201: { value: ['', ...BEASTS.map(({ name }) => name)].join('#') },
  41801: { value: '10070#10080#10090#10100' },
  41802: { value: '10060#10065#10070#10075' },
  /** Divine weapons: which tier of equipment takes one, and for what. */
  38301: { value: '3' },
  38303: { value: `${WEAPON_SOUL}#5&1#50000` },
  /** From when on the treasure shop can be seen. */
  41901: { value: '10030' },
};

import type { Rows } from '../../tables.ts';
import { Buffs } from '../../world/buffs.ts';

export const rows: Rows<'buff'> = Object.fromEntries(
  Object.values(Buffs).map(({ lasts, lets, deals, burns, param, holds, disarms, stays, ...row }) => [row.id, row]),
);

import type { Rows } from '../../tables.ts';
import { Buffs } from '../../world/buffs.ts';

export const rows: Rows<'buff'> = Object.fromEntries(
  Object.values(Buffs).map(({ lasts, lets, swallows, deals, burns, param, holds, numbs, disarms, stays, travels, ...row }) => [
    row.id,
    row,
  ]),
);

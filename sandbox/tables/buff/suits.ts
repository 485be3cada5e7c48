// What whole suits do: only their pieces tell of it.
import { SUIT_GIFTS } from '../../roles/wholeSuits.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'buff'> = Object.fromEntries(
  Object.entries(SUIT_GIFTS).map(([id, { says }]) => [
    id,
    { id: Number(id), name: says, txt1: says, buffeffect: 0, bufferType: 0, cdTime: 0 },
  ]),
);

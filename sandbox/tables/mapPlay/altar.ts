import { altars } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

const LEVELS = [40, 70];
export const rows: Rows<'mapPlay'> = Object.fromEntries(
  altars.map(({ id, name, haunts: [haunt] }, i) => [
    id,
    {
      ...{ id, name, mapType: 11, monsterId: haunt?.monsterId ?? 0, nbValue: 30 + i, condition: String(10000 + (LEVELS[i] ?? 1)) },
      showRewards: `3005#${5 + 5 * i}&3041#${12 + 8 * i}&3042#${4 + 3 * i}&3044#${1 + i}`,
    },
  ]),
);

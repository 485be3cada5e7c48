import { halls } from '../../maps/halls.ts';
import type { Rows } from '../../tables.ts';

const LEVELS = [30, 45, 60, 100];
/** So many levels above it a hall is listed after the others. */
const OUTGROWN = 40;
/** Three rewards, of which one comes back every two hours. */
export const rows: Rows<'mapPlay'> = Object.fromEntries(
  halls.map(({ id, name, haunts: [haunt] }, i) => [
    id,
    {
      ...{ id, name, mapType: 35, monsterId: haunt?.monsterId ?? 0, nbValue: 20 + i, condition: String(10000 + (LEVELS[i] ?? 1)) },
      ...{ showRewards: `3005#5&3041#${10 + 5 * i}&3042#${3 + i}&93901#2&93902#1`, param1: '3#50' },
      toLast: String(10000 + Math.min(150, (LEVELS[i] ?? 1) + OUTGROWN)),
      ...{ maxEnterCount: 3, fixTimeAddCount: 1, fixTimeAdd: '120' },
    },
  ]),
);

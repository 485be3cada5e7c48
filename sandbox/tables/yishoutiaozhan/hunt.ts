import { instanceOf, RING, STEPS } from '../../beastHunt/steps.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'yishoutiaozhan'> = Object.fromEntries(
  STEPS.map(({ name, place: { map, deliver } }, i) => [
    i + 1,
    {
      ...{ id: i + 1, ring: 1 + Math.floor(i / RING), rank: 1 + (i % RING), name, map, deliver, duplicate: instanceOf(i + 1) },
      description: '找游方猎人打听异兽下落',
      item1: `3024353#${50 + 10 * i}&3042#${3 + i}&3041#${10 + 2 * i}`,
      item2: `3024353#${10 + 2 * i}&3041#${3 + i}`,
    },
  ]),
);

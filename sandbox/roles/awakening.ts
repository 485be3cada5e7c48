// How far the awakening slots of a role and its hero are strengthened.
import { part } from '../game/answers.ts';

/** By slot. */
type Levels = Record<number, number>;
const FAR = 80;
export const awakening = part(
  'awakening',
  ({ role }): Record<1 | 2, Levels> => ({
    1: role.level < FAR ? {} : { 101: 3, 102: 2, 103: 10 },
    2: {},
  }),
);

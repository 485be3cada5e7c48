// Whoever has come far still feels the leaders of her level and those whom she has outgrown, and fells them.
import { enter } from '../sandbox/world/doors.ts';
import type { Bench } from './bench.ts';
import { fight, veteran } from './fighters.ts';

/** A dark hall, a sacred beast's domain, the altar of the demons and the last of the personal leaders. */
const PLACES = [5, 31, 12, 43006];

export const bench: Bench = {
  name: 'the veteran against leaders: the most that one leaves of her life',
  run() {
    const fights = PLACES.flatMap((place) =>
      [0, 1].map((role) => {
        const she = veteran(role);
        enter(she.player, place);
        return fight(she);
      }),
    );
    if (fights.some(({ won }) => !won)) throw new Error('the veteran has lost');
    return {
      value: Math.max(...fights.map(({ least }) => 100 * least)),
      unit: '%',
      limit: 92,
      beside: fights.map(({ seconds, least }) => `${seconds} s, ${(100 * least).toFixed(0)} %`).join('; '),
    };
  },
};

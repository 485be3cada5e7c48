// Alone against leaders, fighting by herself: of her own level, with potions and without, and of twenty levels more.
import { waiting } from '../sandbox/maps/halls.ts';
import { letInAlone } from '../sandbox/world/entering.ts';
import type { Bench } from './bench.ts';
import { CAREERS, fight, fighter, LONGEST } from './fighters.ts';

const INSTANCE = 43001;
/** Level and leader: of her own level, as the story sends her to them. */
const EQUAL = [
  [18, 111],
  [31, 112],
  [39, 115],
  [46, 113],
  [49, 110],
] as const;
/** Of all those fights, so many may go wrong by bad luck. */
const UNLUCKY = 1;
const ABOVE = [
  [18, 115],
  [30, 110],
  [42, 114],
] as const;

export const bench: Bench = {
  name: 'alone against a leader twenty levels above: the longest that one stands',
  run() {
    const all = (pairs: typeof EQUAL | typeof ABOVE, potions?: number) =>
      pairs.flatMap(([level, id]) =>
        CAREERS.map((career) => {
          const she = fighter(career, level, potions);
          letInAlone(she.player, INSTANCE, waiting(id), 2 * LONGEST);
          return fight(she);
        }),
      );
    const told = (fights: ReturnType<typeof all>) => fights.map(({ won, seconds }) => `${won ? 'won' : 'lost'} ${seconds}`).join(', ');
    const equal = all(EQUAL);
    if (equal.filter(({ won }) => !won).length > UNLUCKY)
      throw new Error(`one of her own level beats her though she drinks: ${told(equal)}`);
    return {
      value: Math.max(...all(ABOVE).map(({ won, seconds }) => (won ? LONGEST : seconds))),
      unit: 's',
      limit: 30,
      beside: `one of her own level: ${told(equal)}; without potions: ${told(all(EQUAL, 0))}`,
    };
  },
};

// In a lair, whose master asks for company: alone one falls long before he does; with a friend one wins, and so one does with mates whom nobody plays.
import { letInTogether } from '../sandbox/world/entering.ts';
import type { Bench } from './bench.ts';
import { CAREERS, fight, fighter } from './fighters.ts';

const LAIR = 6001;
/** From the first level that may enter to the end of the story. */
const [LEVELS, PAIRED] = [[10, 16, 30, 46], 24];
/** Until mates have found her. */
const COME = 8000;
const after = (fights: readonly { seconds: number }[]): string => `${fights.map(({ seconds }) => seconds).join(', ')} s`;

export const bench: Bench = {
  name: 'alone in a lair: the most that one takes of its master’s life',
  run() {
    const alone = LEVELS.flatMap((level) =>
      CAREERS.map((career) => {
        const she = fighter(career, level);
        letInTogether([she.player], LAIR);
        return fight(she);
      }),
    );
    const pairs = CAREERS.map((career) => {
      const she = fighter(career, PAIRED);
      const mate = fighter((career % 3) + 1, PAIRED, undefined, she);
      letInTogether([she.player, mate.player], LAIR);
      return fight(she, mate);
    });
    const joined = CAREERS.map((career) => {
      const she = fighter(career, PAIRED);
      const lairs = she.me.game.net.NestModel.ins();
      lairs.found(LAIR);
      she.me.wait(COME);
      lairs.start();
      return fight(she);
    });
    if ([...pairs, ...joined].some(({ won }) => !won)) throw new Error('a team has lost in a lair');
    return {
      value: Math.max(...alone.map(({ left }) => 100 * (1 - left))),
      unit: '%',
      limit: 50,
      beside: `fallen after ${after(alone)}; two win after ${after(pairs)}, one with mates whom nobody plays after ${after(joined)}`,
    };
  },
};

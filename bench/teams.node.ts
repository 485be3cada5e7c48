// Founding and leaving teams while a hundred players are online: nobody may notice.
import { Game } from '../sandbox/game/Game.ts';
import type { Bench } from './bench.ts';

// The renderer asks for names of a page as soon as it is loaded.
await import('../test/node.ts');
await import('../test/client.ts');
const { Other } = await import('../test/other.ts');
type Other = InstanceType<typeof Other>;

const [ONLINE, SOME, BEATS] = [100, 10, 60];

export const bench: Bench = {
  name: `teams are founded and left while ${ONLINE} players are online: the longest answer`,
  run() {
    const game = new Game();
    const people = Array.from({ length: ONLINE }, (_, i) => new Other(game, `路人${i}`, (i % 3) + 1));
    const times: number[] = [];
    const time = (run: () => void) => {
      const start = performance.now();
      run();
      times.push(performance.now() - start);
    };
    /** What follows from an answer holds others up, too. */
    const ask = (who: Other, request: string) => {
      time(() => who.say(`GroupModel.${request}`));
      for (let i = 0; i < BEATS; i++) time(() => game.clock.step(20));
    };
    // Most stay in their teams; what was worked out for them has grown old when the next ones come.
    for (const one of people.slice(SOME)) ask(one, 'found');
    for (const one of people.slice(0, SOME)) {
      game.clock.step(61_000);
      ask(one, 'found');
      ask(one, 'leave');
    }
    times.sort((a, b) => b - a);
    return {
      value: times[0] as number,
      unit: 'ms',
      limit: 20,
      beside: `the middle one ${times[times.length >> 1]?.toFixed(1)} ms`,
    };
  },
};

// Plays the first hour as a newcomer would who follows the tasks and lets the character fight by itself.
import type { Bench } from './bench.ts';

// The renderer asks for names of a page as soon as it is loaded.
await import('../test/node.ts');
const { Client } = await import('../test/client.ts');
const { Newcomer } = await import('../test/newcomer.ts');

/** What a player does in a window takes her so long. */
const PACE = { tap: 2500, deed: 40_000 };
const MARKS = [10, 30, 50, 70];
/** Whoever drinks hardly ever dies of what the tasks ask of her. */
const DEATHS = 3;
const CAREERS = ['战士', '法师', '道士'];

export const bench: Bench = {
  name: 'a newcomer follows the tasks: the slowest career’s minutes to level 50',
  run() {
    const runs = CAREERS.map((name, i) => {
      const she = new Newcomer(new Client(), i + 1, PACE);
      while (she.playTask());
      return { name, marks: MARKS.map((level) => she.minutesTo(level)), deaths: she.deaths };
    });
    for (const { name, deaths } of runs) if (deaths > DEATHS) throw new Error(`${name}: ${deaths} deaths on the way`);
    return {
      value: Math.max(...runs.map(({ marks }) => marks[2] ?? Number.POSITIVE_INFINITY)),
      unit: 'min',
      limit: 66,
      beside: runs.map(({ name, marks, deaths }) => `${name} ${marks.map((at) => at.toFixed(0)).join(', ')} (${deaths} deaths)`).join('; '),
    };
  },
};

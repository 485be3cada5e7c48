import { type Bench, yardstick } from './bench.ts';
import { openGame } from './game.ts';

export const bench: Bench = {
  name: 'opening the first window of all, of 100 components',
  async run() {
    const { open, close } = await openGame();
    const timed = () => {
      const start = performance.now();
      open();
      return performance.now() - start;
    };
    const value = timed();
    close();
    const again = timed();
    const plain = yardstick();
    const beside = `a usual piece of work ${plain.toFixed(1)} ms; the second time ${again.toFixed(0)} ms`;
    return { value, unit: 'ms', limit: 21 * plain, beside };
  },
};

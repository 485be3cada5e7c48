import { type Bench, typical, yardstick } from './bench.ts';
import { openGame } from './game.ts';

export const bench: Bench = {
  name: 'opening a window of 100 components, warm, first drawing included',
  async run() {
    const { open, close } = await openGame();
    const timed = () => {
      const start = performance.now();
      open();
      const took = performance.now() - start;
      close();
      return took;
    };
    timed();
    // The pictures arrive.
    await new Promise((done) => setTimeout(done, 500));
    for (let i = 0; i < 20; i++) timed();
    const value = typical(Array.from({ length: 50 }, timed));
    const plain = yardstick();
    return { value, unit: 'ms', limit: 6 * plain, beside: `a usual piece of work ${plain.toFixed(1)} ms` };
  },
};

import { type Bench, yardstick } from './bench.ts';
import { enter, prepare } from './crowd.ts';
import { openGame } from './game.ts';

const AT_ONCE = 100;
/** Until all names are written and all pictures have come. */
const FRAMES = 90;

export const bench: Bench = {
  name: 'the worst frame when 100 players come into view at once, also for the first time',
  async run() {
    const { renderer, game } = await openGame();
    const { clock, mStage, emIns } = game;
    const gl = renderer.gl;
    const pixel = new Uint8Array(4);
    prepare(game);
    renderer.resize(64, 36, 1);
    mStage.root.scale.set(0.02);
    const worst: number[] = [];
    // The first meets everything for the first time.
    for (let round = 0; round < 5; round++) {
      let longest = 0;
      for (let frame = 0; frame < FRAMES; frame++) {
        const start = performance.now();
        if (!frame) for (let i = 0; i < AT_ONCE; i++) enter(game, i + round * AT_ONCE);
        clock.step(1000 / 60);
        renderer.render(mStage.root);
        longest = Math.max(longest, performance.now() - start);
        gl.readPixels(0, 0, 1, 1, gl.RGBA, gl.UNSIGNED_BYTE, pixel);
        await new Promise((done) => setTimeout(done));
      }
      worst.push(longest);
      for (const uid of Object.keys(emIns.getAllPlayer()).slice(0, -AT_ONCE)) emIns.destoryEntity(uid);
    }
    const plain = yardstick();
    const beside = `a usual piece of work ${plain.toFixed(1)} ms; rounds: ${worst.map((ms) => ms.toFixed(1)).join(', ')} ms`;
    return { value: Math.max(...worst), unit: 'ms', limit: 12 * plain, beside };
  },
};

import type { Bench } from './bench.ts';
import { openGame } from './game.ts';

/** Numbers by name, of the whole page after everything that can go has gone. */
declare const held: () => Promise<Record<string, number>>;
const MB = 2 ** 20;
/** The renderer clears its lists of what is gone now and then; here that is awaited. */
const CLEANING = 300;
const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

export const bench: Bench = {
  name: 'heap after 1,000 openings and closings of a window, after 1,000 to warm up',
  async run() {
    const { game, renderer, open, close } = await openGame({ gcFrequency: CLEANING });
    // Drawn tiny: it is not the filling that could leak.
    renderer.resize(64, 36);
    game.mStage.root.scale.set(0.02);
    const round = async () => {
      for (let i = 0; i < 1000; i++) {
        open();
        close();
        // The page's own work between frames.
        if (i % 50 === 0) await pause(0);
      }
      await pause(3 * CLEANING);
      const { clock, mStage } = game;
      const { JSHeapUsedSize = 0, JSEventListeners = 0 } = await held();
      const kept = {
        'page listeners': JSEventListeners,
        'stage listeners': mStage.listeners,
        timers: clock.pending,
        'frame members': clock.frame.size + clock.logic.size,
        textures: renderer.texture.managedTextures.filter(Boolean).length,
      };
      return { heap: JSHeapUsedSize, kept };
    };
    const before = await round();
    const after = await round();
    for (const [what, count] of Object.entries(after.kept)) {
      const was = before.kept[what as keyof typeof before.kept];
      if (count > was) throw new Error(`${what}: ${was} → ${count}`);
    }
    const limit = Math.max(2, (before.heap * 0.05) / MB);
    const grown = (after.heap - before.heap) / MB;
    return { value: grown, unit: 'MB', limit, beside: `${(before.heap / MB).toFixed(1)} MB before; ${JSON.stringify(after.kept)}` };
  },
};

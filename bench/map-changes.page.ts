import type { Entity } from '../src/world/Entity.ts';
import type { Bench } from './bench.ts';
import { openGame } from './game.ts';

/** Numbers by name, of the whole page after everything that can go has gone. */
declare const held: () => Promise<Record<string, number>>;
const MB = 2 ** 20;
const MAPS = [1, 2, 3];

export const bench: Bench = {
  name: 'heap after 100 map changes, the ground of each complete, after 31 to warm up',
  async run() {
    const { game, renderer } = await openGame();
    const { clock, gameSceneManager, emIns, cm, mapCacheManger } = game;
    const loading = setInterval(() => clock.step(16), 16);
    await cm.initConfigItems();
    clearInterval(loading);
    gameSceneManager.init();

    const frame = () => {
      clock.step(1000 / 60);
      renderer.render(game.mStage.root);
      return new Promise((done) => setTimeout(done));
    };
    const travel = async (changes: number) => {
      for (let i = 1; i <= changes; i++) {
        gameSceneManager.changeMap(MAPS[i % MAPS.length] as number);
        emIns.firstPlayer = { x: 1500, y: 1100, gameObject: { gridX: 31, gridY: 34 } } as Entity;
        gameSceneManager.enter();
        do await frame();
        while (!gameSceneManager.isComplete);
      }
      const { JSHeapUsedSize = 0 } = await held();
      const textures = renderer.texture.managedTextures.filter(Boolean).length;
      return { heap: JSHeapUsedSize, textures, sheets: mapCacheManger.sources.size, timers: clock.pending };
    };
    // Both rounds end on the same map.
    const before = await travel(31);
    const after = await travel(100);
    for (const what of ['textures', 'sheets', 'timers'] as const)
      if (after[what] > before[what] * 1.05) throw new Error(`${what}: ${before[what]} → ${after[what]}`);
    return {
      value: (after.heap - before.heap) / MB,
      unit: 'MB',
      limit: Math.max(2, (before.heap * 0.05) / MB),
      beside: `${(before.heap / MB).toFixed(1)} MB before; ${after.textures} textures, ${after.sheets} sheets of ground`,
    };
  },
};

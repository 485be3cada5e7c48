import { Clock } from '../src/engine/clock.ts';
import { pageSource } from '../src/engine/pictures.ts';
import { pageRenderer } from '../src/engine/renderer.ts';
import { resources } from '../src/engine/resources.ts';
import { Stage } from '../src/engine/stage.ts';
import { enter } from '../src/entry.ts';
import { gameSceneManager, gameStateManager } from '../src/globals.ts';
import { gameVars } from '../src/host/gameVars.ts';
import { Login } from '../src/net/Login.ts';
import { socketUrl } from '../src/qufu/address.ts';
import { getServer } from '../src/qufu/serverLists.ts';
import { type Bench, yardstick } from './bench.ts';

const MAP = 8;

export const bench: Bench = {
  name: 'from the entry of the game to its first map, with all the ground in view',
  async run() {
    const renderer = await pageRenderer();
    document.body.append(renderer.canvas);
    resources.source = pageSource(renderer);
    Object.assign(gameVars, { APIlocation: '/api/', cdnServer: '/', forwardWs: '1', platform: '1', username: `bench${Date.now()}` });
    const page = { clock: new Clock(), mStage: new Stage() };

    // A new role is accepted, as at the end of the launcher's road.
    const login = new Login(page.clock);
    const accepted = new Promise<void>((entered, refused) => {
      login.on = { entered, refused, lost: refused, roles: ({ randomName }) => login.create(randomName, 1, 1) };
    });
    login.open({ url: socketUrl(await getServer(1)), account: gameVars.username, token: '', serverId: 1 });
    await accepted;

    const start = performance.now();
    enter(login, page);
    let last = start;
    let shown = 0;
    while (!shown || !gameSceneManager.isComplete) {
      const now = await new Promise<number>(requestAnimationFrame);
      page.clock.step(Math.max(0, now - last));
      last = now;
      renderer.render(page.mStage.root);
      if (!shown && gameStateManager.curState?.gameState() === MAP) shown = performance.now() - start;
      if (now - start > 20_000) throw new Error('no map within 20 seconds');
    }
    const value = (performance.now() - start) / 1000;
    const plain = yardstick();
    return {
      value,
      unit: 's',
      limit: 0.7 * plain,
      beside: `the map stands after ${(shown / 1000).toFixed(2)} s; a usual piece of work takes ${plain.toFixed(1)} ms`,
    };
  },
};

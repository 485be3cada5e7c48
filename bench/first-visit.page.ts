// A new player's whole road, taken as fast as it can be, on a host that has drawn nothing before.
import { Clock } from '../src/engine/clock.ts';
import { locate, pageSource } from '../src/engine/pictures.ts';
import { pageRenderer } from '../src/engine/renderer.ts';
import { resources } from '../src/engine/resources.ts';
import { Stage } from '../src/engine/stage.ts';
import { enter } from '../src/entry.ts';
import { bind, gameSceneManager, gameStateManager, uim } from '../src/globals.ts';
import { gameVars } from '../src/host/gameVars.ts';
import { setAgreed } from '../src/qufu/consent.ts';
import { Launcher } from '../src/qufu/launcher.ts';
import { getServer } from '../src/qufu/serverLists.ts';
import { CreateRoleView } from '../src/qufu/views/CreateRoleView.ts';
import { StartView } from '../src/qufu/views/StartView.ts';
import { GameState } from '../src/shell/states/state.ts';
import { UIType } from '../src/ui/uiTypes.ts';
import { isComplete } from '../src/ui/whenComplete.ts';
import { type Bench, yardstick } from './bench.ts';

const PATIENCE = 60_000;

/** The pictures, and files that describe them, which have been asked for and have not come yet. */
function watchPictures(): Set<string> {
  const missing = new Set<string>();
  const { image, bytes } = resources.source;
  const watch = async <T>(address: string, coming: T | Promise<T>): Promise<T> => {
    missing.add(address);
    try {
      return await coming;
    } finally {
      missing.delete(address);
    }
  };
  resources.source = {
    image: (address, inCrowds) => watch(address, image(address, inCrowds)),
    bytes: (address, kind) => (kind === 'sheet' ? watch(address, bytes(address, kind)) : bytes(address, kind)),
  };
  return missing;
}

export const bench: Bench = {
  name: 'from the map to the last picture of the main screen, on the very first visit',
  async run() {
    const renderer = await pageRenderer();
    document.body.append(renderer.canvas);
    resources.source = pageSource(renderer);
    resources.address = (name, kind) => `/${locate(name, kind)}`;
    const missing = watchPictures();
    const page = { clock: new Clock(), mStage: new Stage() };
    bind(page);
    const began = performance.now();
    let last = began;
    /** Plays on until that holds, and says how long it took. */
    const until = async (what: string, holds: () => boolean): Promise<number> => {
      const start = performance.now();
      while (!holds()) {
        const now = await new Promise<number>(requestAnimationFrame);
        page.clock.step(Math.max(0, now - last));
        last = now;
        renderer.render(page.mStage.root);
        if (now - start > PATIENCE) throw new Error(`${what} does not come within a minute`);
      }
      return performance.now() - start;
    };

    Object.assign(gameVars, { APIlocation: '/api/', cdnServer: '/', forwardWs: '1', platform: '1', username: `first${Date.now()}` });
    const launcher = new Launcher(async (login) => enter(login, page));
    launcher.start();
    const startPage = await until('the start page', () => launcher.scene instanceof StartView && isComplete(launcher.scene));
    setAgreed(true);
    launcher.enterGame(await getServer(1));
    const roles = await until('the view of roles', () => launcher.scene instanceof CreateRoleView && isComplete(launcher.scene));
    const { createRole, txt_input } = launcher.scene as CreateRoleView;
    createRole.emit(txt_input.text, 1, 1, '');
    await until('the map', () => gameStateManager?.curState?.gameState() === GameState.map && !uim.getUI(UIType.loading));
    const road = performance.now() - began;
    const value = await until('the main screen', () => {
      const main = uim.getUI(UIType.mainScreen);
      return !!main && isComplete(main) && gameSceneManager.isComplete && !missing.size;
    });
    const plain = yardstick();
    return {
      value,
      unit: 'ms',
      limit: 180 * plain,
      beside: `a usual piece of work ${plain.toFixed(1)} ms; the start page took ${startPage.toFixed(0)} ms, the view of roles ${roles.toFixed(0)} ms, the map stood after ${(road / 1000).toFixed(1)} s`,
    };
  },
};

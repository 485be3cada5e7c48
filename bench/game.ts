// The game on a real renderer, stepped by hand, with a window of 100 components that is opened and closed.
import { locate, pageSource } from '../src/engine/pictures.ts';
import { pageRenderer, rehearse } from '../src/engine/renderer.ts';
import { resources } from '../src/engine/resources.ts';
import { startGame } from '../src/game.ts';
import { button, image, input, label, progressBar, type SkinParts } from '../src/kit/skin.ts';
import { skinned } from '../src/kit/skinned.ts';
import { StartView } from '../src/qufu/views/StartView.ts';
import { PopCommon } from '../src/ui/PopCommon.ts';
import { popSkin } from '../src/ui/popSkin.ts';

const WINDOW = 9001;
/** What a window is made of: texts most of all, then cells and pictures, buttons, bars, a field. */
const parts: Record<string, SkinParts[string]> = { field: input({ x: 20, y: 440, width: 160, height: 30, prompt: '数量' }) };
for (let i = 0; i < 50; i++)
  parts[`text${i}`] = label(`第${i}项属性 +${i * 37}`, { x: 20 + (i % 5) * 140, y: 60 + Math.floor(i / 5) * 24 });
for (let i = 0; i < 25; i++)
  parts[`cell${i}`] = image(`cell${i % 5}`, { x: 20 + (i % 13) * 56, y: 310 + Math.floor(i / 13) * 60, width: 52, height: 52 });
for (let i = 0; i < 16; i++)
  parts[`button${i}`] = button(`操作${i}`, { x: 200 + (i % 8) * 64, y: 430 + (i >> 3) * 34, width: 60, height: 30 });
for (let i = 0; i < 4; i++) parts[`bar${i}`] = progressBar({ x: 20 + i * 180, y: 500, width: 170, height: 14 });

class Hundred extends skinned(PopCommon, popSkin({ width: 760, height: 530, title: '一百个组件' }, parts)) {}

export async function openGame(options: Parameters<typeof pageRenderer>[0] = {}) {
  const renderer = await pageRenderer(options);
  document.body.append(renderer.canvas);
  resources.source = pageSource(renderer);
  resources.address = (name, kind) => `/${locate(name, kind)}`;
  const game = startGame();
  game.mStage.watch(renderer.events.rootBoundary);
  game.uim.bindingrelation[WINDOW] = Hundred;
  const frame = () => {
    game.clock.step(1000 / 60);
    renderer.render(game.mStage.root);
  };
  // Whoever enters the game has read the start page.
  const start = game.mStage.root.addChild(new StartView());
  frame();
  rehearse(renderer);
  start.dispose();
  return {
    renderer,
    game,
    /** Shown, refreshed, drawn. */
    open: () => {
      if (!game.uim.show(WINDOW, null, false)) throw new Error('the window does not open');
      frame();
      frame();
    },
    close: () => {
      game.uim.hide(WINDOW);
      frame();
    },
  };
}

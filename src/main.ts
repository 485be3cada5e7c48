// The page: a renderer on the game's stage, and the browser's frames, pointer, keys and pictures for the engine.
import 'pixi.js/browser';
import { Texture, WebGLRenderer } from 'pixi.js';
import { type Insets, ports } from './engine/ports.ts';
import { resources } from './engine/resources.ts';
import { startGame } from './game.ts';
import { getVirtualUrl } from './shell/GameVersionController.ts';

const renderer = new WebGLRenderer();
await renderer.init({
  width: 1136,
  height: 640,
  antialias: true,
  background: '#46582f',
  manageImports: false,
  roundPixels: true,
  eventFeatures: { globalMove: true },
});
document.body.append(renderer.canvas);

const get = async (address: string) => {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
  return answer;
};
resources.source = {
  image: async (address) => Texture.from(await createImageBitmap(await (await get(address)).blob())),
  bytes: async (address) => new Uint8Array(await (await get(address)).arrayBuffer()),
};
resources.address = (name, kind) => getVirtualUrl(kind === 'image' ? `art/${encodeURIComponent(name)}.png` : name);
Object.assign(ports, {
  storage: localStorage,
  open: (address: string) => void window.open(address, '_blank', 'noopener'),
  reload: () => location.reload(),
  insets: safeAreaOfScreen,
});
const client = startGame();
const { clock, mStage } = client;
mStage.watch(renderer.events.rootBoundary);

// The stage keeps its own units and the renderer draws them in the screen's pixels: text stays sharp at every size.
const fit = () => {
  mStage.fit(innerWidth, innerHeight, devicePixelRatio);
  renderer.resize(mStage.stageWidth, mStage.stageHeight, mStage.pixels);
};
addEventListener('resize', fit);
fit();
document.addEventListener('visibilitychange', () => mStage.setActive(!document.hidden));
for (const event of ['keydown', 'keyup'] as const) addEventListener(event, (key) => mStage.key(event, key));

let last = performance.now();
const frame = (now: number) => {
  clock.step(now - last);
  last = now;
  renderer.render(mStage.root);
  requestAnimationFrame(frame);
};
requestAnimationFrame(frame);
client.gameStateManager.changeGameState(1);

if (new URLSearchParams(location.search).get('debug') === '1') Object.assign(window, { client, stage: mStage });

/** Only styles know what notches and round corners take of the screen. */
function safeAreaOfScreen(): Insets {
  const probe = document.createElement('div');
  for (const side of ['left', 'top', 'right', 'bottom']) probe.style.setProperty(`padding-${side}`, `env(safe-area-inset-${side})`);
  document.body.append(probe);
  const { paddingLeft, paddingTop, paddingRight, paddingBottom } = getComputedStyle(probe);
  probe.remove();
  const share = (inset: string, whole: number) => (Number.parseFloat(inset) || 0) / whole;
  return {
    left: share(paddingLeft, innerWidth),
    top: share(paddingTop, innerHeight),
    right: share(paddingRight, innerWidth),
    bottom: share(paddingBottom, innerHeight),
  };
}

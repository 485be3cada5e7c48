// The page: a renderer on the game's stage, and the browser's frames, pointer, keys and pictures for the engine.
import 'pixi.js/browser';
import { Texture, WebGLRenderer } from 'pixi.js';
import { resources } from './engine/resources.ts';
import { startGame } from './game.ts';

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

resources.source.image = async (name) => {
  const answer = await fetch(`/art/${encodeURIComponent(name)}.png`);
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
  return Texture.from(await createImageBitmap(await answer.blob()));
};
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

if (new URLSearchParams(location.search).get('debug') === '1') Object.assign(window, { client, stage: mStage });

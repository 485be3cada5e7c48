// The page: a renderer on the game's stage, and the browser's frames on its clock.
import 'pixi.js/browser';
import { Texture, WebGLRenderer } from 'pixi.js';
import { resources } from './engine/resources.ts';
import { startGame } from './game.ts';

const renderer = new WebGLRenderer();
await renderer.init({
  width: 1136,
  height: 640,
  antialias: true,
  resolution: window.devicePixelRatio,
  autoDensity: true,
  background: '#46582f',
  manageImports: false,
  eventFeatures: { globalMove: true },
});
document.body.append(renderer.canvas);

resources.load = async (name) => {
  const image = await createImageBitmap(await (await fetch(`/art/${encodeURIComponent(name)}.png`)).blob());
  return Texture.from(image);
};
const client = startGame();
client.mStage.attach(renderer);

let scale = 1;
const fit = () => {
  scale = Math.min(innerWidth / 1136, innerHeight / 640);
  client.mStage.stageWidth = innerWidth / scale;
  client.mStage.stageHeight = innerHeight / scale;
  renderer.resize(innerWidth, innerHeight);
  client.mStage.root.scale.set(scale);
};
addEventListener('resize', fit);
fit();

let last = performance.now();
const frame = (now: number) => {
  client.clock.step(Math.min(now - last, 100));
  last = now;
  renderer.render(client.mStage.root);
  requestAnimationFrame(frame);
};
requestAnimationFrame(frame);

if (new URLSearchParams(location.search).get('debug') === '1') Object.assign(window, { client, stage: client.mStage });

// The page: a renderer on the game's stage, and the browser's frames, pointer, keys, pictures and sounds for the engine.
import { pageEditor } from './engine/editor.ts';
import { TextInput } from './engine/input.ts';
import { locate, pageSource } from './engine/pictures.ts';
import { type Insets, ports } from './engine/ports.ts';
import { pageRenderer } from './engine/renderer.ts';
import { resources } from './engine/resources.ts';
import { sounds } from './engine/sounds.ts';
import { pageSpeaker } from './engine/speaker.ts';
import { startGame } from './game.ts';
import { getVirtualUrl } from './shell/GameVersionController.ts';

const renderer = await pageRenderer();
const { canvas } = renderer;
document.body.append(canvas);

resources.source = pageSource(renderer);
resources.address = (name, kind) => getVirtualUrl(locate(name, kind));
sounds.speaker = pageSpeaker;
TextInput.editor = pageEditor(canvas);
Object.assign(ports, {
  copy: (text: string) => navigator.clipboard.writeText(text),
  open: (address: string) => void window.open(address, '_blank', 'noopener'),
  reload: () => location.reload(),
  insets: safeAreaOfScreen,
});
try {
  ports.storage = localStorage;
} catch {
  // Some hosts forbid it; then the page forgets what it is told to keep.
}

const client = startGame();
const { clock, mStage } = client;
mStage.watch(renderer.events.rootBoundary);

const typing = () => document.activeElement instanceof HTMLInputElement || document.activeElement instanceof HTMLTextAreaElement;
// The stage keeps its own units and the renderer draws them in the screen's pixels: text stays sharp at every size.
const fit = () => {
  // A screen keyboard that comes up must not squeeze the game.
  if (typing()) return;
  mStage.fit(innerWidth, innerHeight, devicePixelRatio);
  renderer.resize(mStage.stageWidth, mStage.stageHeight, mStage.pixels);
};
fit();
addEventListener('resize', fit);
addEventListener('focusout', () => clock.next(fit));

for (const event of ['keydown', 'keyup'] as const) {
  addEventListener(event, (key) => {
    // While the player types, letters are text; of the named keys a field has no use for these.
    if (event === 'keydown' && typing() && (key.isComposing || !['Enter', 'Escape', 'ArrowUp', 'ArrowDown'].includes(key.key))) return;
    mStage.key(event, key);
  });
}
// The field that is being typed into is left by a touch elsewhere, not by the mouse events that follow the touch which opened it.
canvas.addEventListener('mousedown', (event) => event.preventDefault());
canvas.addEventListener('contextmenu', (event) => event.preventDefault());
// A touch that the system takes away ends like one that is let go outside.
addEventListener('pointercancel', (event) => dispatchEvent(new PointerEvent('pointerup', event)));

let last = performance.now();
const step = () => {
  const now = performance.now();
  clock.step(now - last);
  last = now;
};
const frame = () => {
  // First, so that a frame that fails is not the last one.
  requestAnimationFrame(frame);
  step();
  renderer.render(mStage.root);
};
requestAnimationFrame(frame);
// A hidden page gets no frames; its timers go on, so that the connection stays alive.
setInterval(() => document.hidden && step(), 1000);
document.addEventListener('visibilitychange', () => mStage.setActive(!document.hidden));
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

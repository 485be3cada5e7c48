// The page: a renderer on the game's stage, and the browser's frames, pointer, keys, pictures and sounds for the engine.
import 'pixi.js/unsafe-eval';
import { pageCopy } from './engine/clipboard.ts';
import { Clock } from './engine/clock.ts';
import { pageEditor } from './engine/editor.ts';
import { TextInput } from './engine/input.ts';
import { pageFrame } from './engine/overlay.ts';
import { locate, pageSource } from './engine/pictures.ts';
import { type Insets, ports } from './engine/ports.ts';
import { pageRenderer, rehearse } from './engine/renderer.ts';
import { resources } from './engine/resources.ts';
import { sounds } from './engine/sounds.ts';
import { pageSpeaker } from './engine/speaker.ts';
import { Stage } from './engine/stage.ts';
import * as globals from './globals.ts';
import { attachHost } from './host/bridge.ts';
import { giveUp, uncover } from './host/cover.ts';
import { GameFile } from './host/gameFile.ts';
import { gameVars } from './host/gameVars.ts';
import { takeHooks } from './host/page.ts';
import { readHostRecord } from './host/record.ts';
import { installReports } from './host/reports.ts';
import { settings } from './host/settings.ts';
import { launcherFile } from './qufu/address.ts';
import { hearHost } from './qufu/hostAnswers.ts';
import { Launcher } from './qufu/launcher.ts';
import { cleanQuery, readStartParams } from './qufu/startParams.ts';

const renderer = await pageRenderer().catch((error) => {
  giveUp('无法显示画面，请开启硬件加速，或换一个浏览器');
  throw error;
});
const { canvas } = renderer;
document.body.append(canvas);

const source = pageSource(renderer);
resources.source = {
  ...source,
  async image(...wanted) {
    const picture = await source.image(...wanted);
    uncover();
    return picture;
  },
};
resources.address = (name, kind) => launcherFile(locate(name, kind));
sounds.speaker = pageSpeaker;
TextInput.editor = pageEditor(canvas);
Object.assign(ports, {
  mouse: matchMedia('(hover: hover) and (pointer: fine)').matches,
  copy: pageCopy,
  onWifi: () => (navigator as { connection?: { type?: string } }).connection?.type !== 'cellular',
  open: (address: string) => void window.open(address, '_blank', 'noopener'),
  frame: pageFrame(canvas),
  reload: () => location.reload(),
  insets: safeAreaOfScreen,
});
try {
  ports.storage = localStorage;
  ports.session = sessionStorage;
} catch {
  // Some hosts forbid it; then the page forgets what it is told to keep.
}

const clock = new Clock();
const mStage = new Stage();
globals.bind({ clock, mStage });
mStage.watch(renderer.events.rootBoundary);

const typing = () => document.activeElement instanceof HTMLInputElement || document.activeElement instanceof HTMLTextAreaElement;
// The stage keeps its own units and the renderer draws them in the screen's pixels: text stays sharp at every size.
let fitted = '';
const screenSize = () => `${innerWidth} ${innerHeight}`;
const fit = () => {
  // A screen keyboard that comes up must not squeeze the game.
  if (typing()) return;
  fitted = screenSize();
  mStage.fit(innerWidth, innerHeight, devicePixelRatio);
  renderer.resize(mStage.stageWidth, mStage.stageHeight, mStage.pixels);
};
fit();
addEventListener('resize', fit);
// Lists that are unfolded fold when the stage changes: with a mouse, leaving a field changes nothing.
addEventListener('focusout', () => clock.next(() => screenSize() !== fitted && fit()));

for (const event of ['keydown', 'keyup'] as const) {
  addEventListener(event, (key) => {
    // A dialog of the page, like that of a payment, lies over the game.
    if (event === 'keydown' && document.querySelector('dialog[open]')) return;
    // While the player types, letters are text; of the named keys a field has no use for these.
    if (event === 'keydown' && typing() && (key.isComposing || !['Enter', 'Escape', 'ArrowUp', 'ArrowDown'].includes(key.key))) return;
    mStage.key(event, key);
  });
}
// The field that is being typed into is left by a touch elsewhere, not by the mouse events that follow the touch which opened it.
canvas.addEventListener('mousedown', (event) => {
  event.preventDefault();
  // Without the browser's own answer a portal around the game would keep the keys.
  if (!document.hasFocus()) window.focus();
});
canvas.addEventListener('contextmenu', (event) => event.preventDefault());
// A touch that the system takes away ends like one that is let go outside.
addEventListener('pointercancel', (event) => dispatchEvent(new PointerEvent('pointerup', event)));

let last = performance.now();
const step = () => {
  const now = performance.now();
  clock.step(now - last);
  last = now;
};
let skip = false;
const frame = () => {
  // First, so that a frame that fails is not the last one.
  requestAnimationFrame(frame);
  skip = mStage.calm && !skip;
  if (skip) return;
  step();
  renderer.render(mStage.root);
};
requestAnimationFrame(frame);
// A hidden page gets no frames; its timers go on, so that the connection stays alive.
setInterval(() => document.hidden && step(), 1000);
document.addEventListener('visibilitychange', () => mStage.setActive(!document.hidden));

attachHost(settings.hostOrigin, window.parent);
const host = readHostRecord(document.getElementById('host')?.textContent, location.href);
readStartParams(location.search, host.values);
if (host.refused.length) console.warn(`the host's record: not taken: ${host.refused.join(', ')}`);
const shown = cleanQuery(location.search);
history.replaceState(null, '', `${location.pathname}${shown && `?${shown}`}${location.hash}`);
installReports();
takeHooks(window);
hearHost();
if (gameVars.debug) Object.assign(window, { client: globals, stage: mStage });

// The game is a program of its own: it is fetched while the player is on her way, and so is the first that it shows.
const file = new GameFile();
const game = () => file.read().then(() => import('./entry.ts'));
const PAINTING = 'bg_loading';
clock.after(500, () => {
  for (const coming of [game(), resources.load(PAINTING, 'image')]) coming.catch(() => {});
  rehearse(renderer);
});
new Launcher(async (login, progress) => {
  file.tell(progress);
  const { enter } = await game();
  await enter(login, { clock, mStage });
  resources.release(PAINTING);
}).start();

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

import '../../test/renderer.ts';
import { Container, FederatedPointerEvent, FederatedWheelEvent, Sprite, Texture, updateRenderGroupTransforms } from 'pixi.js';
import { beforeEach, expect, test } from 'vitest';
import { bind } from '../globals.ts';
import { Box } from './box.ts';
import { Clock } from './clock.ts';
import { Stage } from './stage.ts';
import { TP } from './touch.ts';

let stage: Stage;
let log: string[];
beforeEach(() => {
  stage = new Stage();
  log = [];
  bind({ clock: new Clock(), mStage: stage });
});
const note = (what: string) => () => void log.push(what);
const box = (name: string, x: number, y: number, width: number, height: number, parent: Container = stage.root): Box => {
  const made = Object.assign(new Box(), { name, x, y, width, height, touchEnabled: true });
  made.on(TP, note(`${name} tap`));
  return parent.addChild(made);
};
const send = (type: string, x: number, y: number, more: object = {}) => {
  updateRenderGroupTransforms(stage.root.renderGroup, true);
  const event = type === 'wheel' ? new FederatedWheelEvent(stage.boundary) : new FederatedPointerEvent(stage.boundary);
  Object.assign(event, { type, pointerId: 1, pointerType: 'touch', button: 0, nativeEvent: {}, ...more });
  event.global.set(x, y);
  stage.boundary.mapEvent(event);
};
const tap = (x: number, y: number, more?: object) => {
  send('pointerdown', x, y, more);
  send('pointerup', x, y, more);
};

test('a group takes touches over its whole size, its children outside it still get theirs, and pictures swallow none', () => {
  const panel = box('panel', 100, 100, 200, 100);
  box('tab', 200, 20, 30, 30, panel);
  const picture = stage.root.addChild(new Sprite(Texture.WHITE));
  picture.setSize(1000, 600);
  tap(290, 190);
  tap(310, 130);
  tap(301, 190);
  expect(log).toEqual(['panel tap', 'tab tap', 'panel tap']);
});

test.each<[touchEnabled: boolean, touchChildren: boolean, heard: string[]]>([
  [true, true, ['child tap', 'panel tap']],
  [true, false, ['panel tap']],
  [false, true, ['child tap']],
  [false, false, ['behind tap']],
])('touches of its own %s, of its children %s', (touchEnabled, touchChildren, heard) => {
  box('behind', 0, 0, 100, 100);
  const panel = Object.assign(box('panel', 0, 0, 100, 100), { touchEnabled, touchChildren });
  box('child', 10, 10, 20, 20, panel);
  tap(15, 15);
  expect(log).toEqual(heard);
});

test("the list hears a tap before its cell does, unless a button in the cell stops it; the cell's touch end comes before the stage's", () => {
  const cell = new Box();
  cell.on(TP, note('list'));
  Object.assign(cell, { width: 100, height: 50, touchEnabled: true });
  cell.on('pointerup', note('cell up')).on(TP, note('cell'));
  stage.on('pointerup', note('stage up'));
  const button = box('button', 60, 0, 40, 50, cell);
  button.on(TP, (event) => event.stopPropagation());
  stage.root.addChild(cell);
  tap(10, 10);
  expect(log.splice(0)).toEqual(['cell up', 'stage up', 'list', 'cell']);
  tap(70, 10);
  expect(log).toEqual(['cell up', 'stage up', 'button tap']);
});

test('two fingers at once each end where they are let go', () => {
  for (const [i, name] of ['left', 'right'].entries()) {
    box(name, i * 100, 0, 50, 50).on('pointerupoutside', note(`${name} outside`));
  }
  send('pointerdown', 10, 10, { pointerId: 1 });
  send('pointerdown', 110, 10, { pointerId: 2 });
  send('pointerup', 80, 80, { pointerId: 1 });
  send('pointerup', 110, 10, { pointerId: 2 });
  expect(log).toEqual(['left outside', 'right tap']);
});

test('the stage hears over nothing and what was stopped, knows pointer and keys before any object hears, and a touch taken away', () => {
  const seen: unknown[] = [];
  const { pointer } = stage;
  const button = box('button', 0, 0, 50, 50);
  button.on('pointerdown', (event) => {
    seen.push([pointer.x, stage.ctrlKey, stage.shiftKey, stage.button]);
    event.stopPropagation();
  });
  for (const event of ['pointerdown', 'pointermove', 'pointerup'] as const) stage.on(event, note(event));
  send('pointerdown', 20, 10, { ctrlKey: true, shiftKey: false, button: 2 });
  send('pointermove', 500, 300);
  send('pointerupoutside', 600, 300);
  const off = stage.on('pointerdown', note('once'));
  off();
  send('pointerdown', 700, 300);
  expect(seen).toEqual([[20, true, false, 2]]);
  expect(log).toEqual(['pointerdown', 'pointermove', 'pointerup', 'pointerdown']);
  expect(pointer).toMatchObject({ x: 700, y: 300 });
});

test('the mouse rolls over and out, shows a hand, and its wheel goes to the window under it', () => {
  const mouse = { pointerType: 'mouse' };
  const button = box('button', 0, 0, 50, 50);
  button.cursor = 'pointer';
  button.on('pointerover', note('over')).on('pointerout', note('out')).on('wheel', note('wheel'));
  send('pointermove', 10, 10, mouse);
  expect(stage.boundary.cursor).toBe('pointer');
  send('wheel', 10, 10, { deltaY: 100 });
  send('pointermove', 100, 10, mouse);
  send('wheel', 100, 10, { deltaY: 100 });
  expect(log).toEqual(['over', 'wheel', 'out']);
});

test('listeners stay when the page brings its own source of events', () => {
  stage.on('pointerdown', note('down'));
  stage.watch(new (stage.boundary.constructor as new (root: Container) => Stage['boundary'])(stage.root));
  send('pointerdown', 1, 1);
  expect(log).toEqual(['down']);
});

test('the design always fits, and a wider screen widens the stage', () => {
  const sizes = [
    [1136, 640, 1],
    [2400, 1080, 3],
    [800, 600, 1],
    [375, 812, 2],
  ].map(([w, h, ratio]) => {
    stage.fit(w as number, h as number, ratio as number);
    return [stage.stageWidth, stage.stageHeight, +stage.pixels.toFixed(2)];
  });
  expect(sizes).toEqual([
    [1136, 640, 1],
    [1422, 640, 5.06],
    [1136, 852, 0.7],
    [1136, 2460, 0.66],
  ]);
});

test('the page comes back only after it has gone', () => {
  for (const event of ['activate', 'deactivate'] as const) stage.on(event, note(event));
  for (const active of [true, false, false, true]) stage.setActive(active);
  expect(log).toEqual(['deactivate', 'activate']);
});

test('a box keeps degrees, sizes and points, whatever it is turned or flipped', () => {
  const turned = box('turned', 100, 100, 80, 40);
  Object.assign(turned, { rotation: 90, scaleX: -1 });
  expect([turned.rotation, turned.angle, turned.scale.x]).toEqual([90, 90, -1]);
  // Flipped, then turned by a quarter: its width goes up from (100, 100), its height to the left.
  expect(turned.hitTest(80, 50)).toBe(true);
  expect(turned.hitTest(120, 50)).toBe(false);
  expect(turned.hitTest(80, 110)).toBe(false);
});

test('what an object has started ends with it, and ending it twice harms nothing', () => {
  const clock = new Clock();
  bind({ clock });
  const owner = box('owner', 0, 0, 10, 10);
  const child = box('child', 0, 0, 10, 10, owner.addChild(new Container()));
  owner.after(10, note('after'));
  owner.after(50, note('late'));
  child.every(10, note('every'));
  clock.tween(child).to({ x: 100 }, 100);
  const end = owner.owns(note('own end'));
  owner.owns(note('end'));
  end();
  end();
  clock.step(20);
  owner.dispose();
  owner.dispose();
  clock.step(100);
  expect(log).toEqual(['own end', 'after', 'every', 'end']);
  expect(clock.pending).toBe(0);
  expect(child.destroyed).toBe(true);
});

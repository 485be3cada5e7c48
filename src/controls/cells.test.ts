import { expect, test } from 'vitest';
import type { CellsPage } from '../../test/cells.ts';
import { Client, SAMPLES, UIData } from '../../test/client.ts';
import type { SamplesPop } from '../../test/samples.ts';
import type { Drop } from '../ui/DragManager.ts';
import type { BagEquipRender } from './BagEquipRender.ts';

function start(touch = true) {
  const me = new Client();
  me.capability.mobileUI = touch;
  me.enterVeteran();
  me.wait(200);
  const page = me.open<SamplesPop>(SAMPLES, new UIData(null, 6)).page as CellsPage;
  const tips: unknown[] = [];
  me.game.tipsManager.showTips = (type, data, from) => tips.push([type, (data as { xx: number }).xx, from]);
  const drops: Drop[] = [];
  me.game.gameEventCenter.addListener(13, { centerEventHandler: (_id, drop) => drops.push(drop as Drop) });
  const bag = (index: number) => page.bag.row(index) as BagEquipRender;
  const worn = (index: number) => page.worn.row(index) as BagEquipRender;
  return { me, page, tips, drops, bag, worn };
}

test('a tap shows the tooltip, except where the window uses taps for something else', () => {
  const { me, page, tips, bag } = start();
  me.tap(page.cell);
  const { x } = page.cell.toGlobal({ x: 30, y: 30 });
  expect(tips).toEqual([[1, x, undefined]]);
  me.tap(bag(0));
  expect(tips.length).toBe(1);
});

test('a piece is dragged from the bag: the windows hear where it was let go, and its icon comes back a little later', () => {
  const { me, page, drops, bag, worn } = start();
  const slots: unknown[] = [];
  me.game.gd.player.addObserver({ update: (id, slot) => id === 'droppedOnWorn' && slots.push(slot) });
  const from = bag(1);
  const to = worn(2).toGlobal({ x: 30, y: 30 });
  const at = from.toGlobal({ x: 30, y: 30 });
  me.tap(from);
  expect(drops).toEqual([]);
  const before = me.game.mStage.listeners;
  me.drag(from, to.x - at.x, to.y - at.y);
  expect(drops.length).toBe(1);
  expect(drops[0]).toMatchObject({ from: 2, targetObj: from, over: worn(2), targetData: { type: 2, lid: from.data?.lid } });
  expect([slots, from.icon.visible]).toEqual([[worn(2).data?.index], false]);
  me.wait(200);
  expect([from.icon.visible, me.game.dragManager._touchStatus, me.game.mStage.listeners]).toEqual([true, false, before]);

  // The window closes under the finger.
  me.pointer('pointerdown', at.x, at.y);
  me.pointer('pointermove', at.x + 40, at.y);
  expect(me.game.dragManager._touchStatus).toBe(true);
  page.closeUI();
  me.game.uim.hide(SAMPLES);
  me.pointer('pointerup', at.x + 40, at.y);
  me.wait(200);
  expect([drops.length, me.game.dragManager._touchStatus]).toEqual([1, false]);
});

test('the mouse rests for the tooltip, takes a piece with one click and lets it go with the next', () => {
  const { me, tips, drops, bag, worn } = start(false);
  const { x, y } = bag(1).toGlobal({ x: 30, y: 30 });
  me.pointer('pointermove', x, y);
  expect(tips).toEqual([[0, x, 1]]);
  me.tap(bag(1));
  expect([drops.length, me.game.dragManager._touchStatus]).toEqual([0, true]);
  me.tap(worn(2));
  me.wait(20);
  expect([drops.length, drops[0]?.over, me.game.dragManager._touchStatus]).toEqual([1, worn(2), false]);
});

test('a tooltip goes with the piece that it tells of, not when the same piece is drawn again', () => {
  const { me, bag } = start(false);
  let closed = 0;
  me.game.tipsManager.closeTip = () => closed++;
  const { x, y } = bag(1).toGlobal({ x: 30, y: 30 });
  me.pointer('pointermove', x, y);
  const piece = bag(1).data;
  bag(1).data = Object.assign(Object.create(Object.getPrototypeOf(piece)), piece);
  expect(closed).toBe(0);
  bag(1).data = bag(0).data;
  expect(closed).toBe(1);
});

test('one tap on a worn piece looks, two act, and so does one with the right button', () => {
  const { me, page, worn } = start();
  const { done } = page;
  const taps = (...all: [piece: number, wait: number][]) => {
    for (const [piece, wait] of all) {
      me.tap(worn(piece));
      me.wait(wait);
    }
    return done.splice(0);
  };
  expect(taps([0, 450])).toEqual(['look 1']);
  expect(taps([0, 300], [0, 500])).toEqual(['take off 1']);
  expect(taps([0, 300], [1, 300], [0, 500])).toEqual(['look 1']);
  expect(taps([0, 450], [0, 450])).toEqual(['look 1', 'look 1']);
  me.button = 2;
  expect(taps([1, 0])).toEqual(['take off 2']);
});

test('a worn piece shines when nirvana has brought its slot far enough', () => {
  const { me, page, worn } = start();
  const { cm, gd } = me.game;
  const lights = (level: number) => {
    gd.niepan.NiePanDic = { 1: { level } };
    page.btnChangeHero();
    return worn(0).icon.children.length;
  };
  const dark = lights(0);
  Object.assign(cm, { niepan: { 1: { 2: { effect: 656 }, 3: { effect: 656 } } } });
  expect([lights(2), lights(3), lights(0)]).toEqual([dark, dark + 1, dark]);
});

import { expect, test } from 'vitest';
import { Client, SAMPLES } from '../../test/client.ts';

/** A panel of 300 × 200; the stage has 1136 × 640. */
function start() {
  const me = new Client();
  const { tipsManager } = me.game;
  const show = (text: string, xx: number, yy: number, mode?: 1 | 2 | 3) =>
    tipsManager.showTips(SAMPLES, { text, xx, yy }, undefined, 0, 0, mode);
  const place = (text: string) => {
    const { x, y } = me.find(text).getGlobalPosition();
    return [Math.round(x) - 20, Math.round(y) - 20];
  };
  return { me, tipsManager, show, place };
}

test('a tip leaves the row of the finger free, stays inside the stage, and others stand beside it', () => {
  const { me, show, place } = start();
  const cases: [x: number, y: number, at: number[]][] = [
    [400, 200, [400, 236]],
    [5, 5, [20, 41]],
    [1100, 630, [816, 394]],
  ];
  for (const [x, y, at] of cases) {
    show('长剑', x, y);
    expect(place('长剑')).toEqual(at);
  }
  show('身上的', 1100, 630, 2);
  show('副手的', 1100, 630, 3);
  expect([place('长剑'), place('身上的'), place('副手的')]).toEqual([
    [216, 394],
    [516, 394],
    [816, 394],
  ]);
  show('短剑', 400, 200);
  expect(me.texts.filter((text) => /剑|的/.test(text))).toEqual(['短剑']);
});

test('the next touch anywhere closes it', () => {
  const { me, show } = start();
  show('长剑', 400, 200);
  me.pointer('pointerdown', 10, 10);
  expect(me.texts).not.toContain('长剑');
  show('长剑', 400, 200);
  me.tap('长剑');
  expect(me.texts).not.toContain('长剑');
});

test('three that are wider than the stage follow the finger', () => {
  const { me, show, place } = start();
  me.game.mStage.stageWidth = 800;
  show('长剑', 400, 200);
  show('身上的', 0, 0, 2);
  show('副手的', 0, 0, 3);
  expect(place('长剑')).toEqual([20, 236]);
  me.drag('身上的', -500, 0);
  expect([place('长剑'), place('副手的')]).toEqual([
    [-120, 236],
    [480, 236],
  ]);
  me.tap('身上的');
  expect(me.texts).not.toContain('长剑');
});

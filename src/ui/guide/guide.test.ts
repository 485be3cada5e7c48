import { Rectangle } from 'pixi.js';
import { expect, test } from 'vitest';
import { Client, SAMPLES, UIData } from '../../../test/client.ts';
import type { Box } from '../../engine/box.ts';
import type { Image } from '../../kit/image.ts';
import type { Label } from '../../kit/label.ts';
import { GlobalId } from '../../tables/names/global.ts';
import type { Entity } from '../../world/Entity.ts';
import type { UIBase } from '../UIBase.ts';
import { UIType } from '../uiTypes.ts';

const step = { id: 1, target: 'btn_ok', window: SAMPLES, direction: 1, showText: '按这里' } as const;
function start(more: object = {}) {
  const me = new Client();
  Object.assign(me.game.cm, {
    guide: { 5: { id: 5, steps: [step, { ...step, target: 'btn_close', showText: '关上它' }] } },
    guideTask: { 7: { 2: { id: 5, num: 1 } }, 8: { 2: { id: 5, num: 0 } } },
    global: { [GlobalId.repeatedGuides]: { value: '8' } },
    ...more,
  });
  const { x, y } = me.open(SAMPLES);
  const tell = (payload: unknown) => {
    me.game.gd.task.sendNotif('guide', payload);
    me.wait(200);
    return me.texts.includes('按这里');
  };
  return { me, tell, skip: () => me.pointer('pointerdown', x + 30, y + 20) };
}

test('a guide leads from tap to tap, and ends when the player goes another way', () => {
  const { me, tell, skip } = start();
  const before = me.game.clock.pending;
  expect(tell(5)).toBe(true);
  me.tap('确 定');
  me.wait(200);
  me.find('关上它');
  // The second half of a double tap leaves it there.
  skip();
  me.wait(300);
  me.find('关上它');
  skip();
  me.wait(200);
  expect([me.texts.includes('关上它'), me.game.clock.pending]).toEqual([false, before]);
  expect(tell(5)).toBe(false);
});

test.each([false, true])(
  'what it says hides neither number nor button, and stands outside the window if there is room (%s: none)',
  (fills) => {
    const { me, tell } = start();
    const window = me.game.uim.getUI(SAMPLES) as UIBase;
    const { stageWidth: width, stageHeight: height } = me.game.mStage;
    if (fills) Object.assign(window, { x: 0, y: 0, width, height });
    expect(tell(5)).toBe(true);
    const bubble = () => me.find('按这里').parent?.getBounds().rectangle;
    const hidden = (text: string) => bubble()?.intersects(me.find(text).getBounds().rectangle);
    const { x, y } = window;
    const outside = new Rectangle(x, y, window.width, window.height);
    expect([['确 定', '30/120'].filter(hidden), bubble()?.intersects(outside)]).toEqual([[], fills]);
    // What comes later stays in sight, too.
    const late = window.addChild(new (me.find('30/120').constructor as typeof Label)());
    Object.assign(late, { text: '7/7', ...window.toLocal(me.find('按这里').getGlobalPosition()) });
    expect(hidden('7/7')).toBe(true);
    me.wait(200);
    expect(hidden('7/7')).toBe(false);
  },
);

test('what it says of a question stands before its dark ground', () => {
  const steps = [{ ...step, target: 'btn_cancel', window: undefined }, step];
  const { me, tell } = start({ guide: { 5: { id: 5, steps } } });
  const question = me.game.alertDlgManager.showAlert('走哪边？', '', ['左 边', '右 边']);
  expect(tell(5)).toBe(true);
  const layer = () => me.find('按这里').parent?.parent?.parent;
  expect(layer()).toBe(question?.parent);
  me.tap('左 边');
  me.wait(200);
  expect(layer()).toBe(me.game.zorlGame.baseLayer.tips);
});

test.each(['bag', 'welfare'] as const)('a guide to the bag waits while the %s is open, also where its button lies beside it', (window) => {
  const me = new Client();
  me.enter();
  me.game.mStage.resize(1385, 640);
  me.open(UIType.mainScreen);
  me.open(UIType[window]);
  const says = () => me.texts.some((text) => text.includes('打怪所得'));
  me.game.gd.task.sendNotif('guide', 300);
  me.wait(300);
  expect(says()).toBe(false);
  me.game.uim.hide(UIType[window]);
  me.wait(300);
  expect(says()).toBe(true);
});

test.each([true, false])(
  'a hint on the main screen opens what it speaks of, though the chat has such a button, too (touch: %s)',
  (touch) => {
    const me = new Client();
    me.capability.mobileUI = touch;
    me.enter();
    me.open(UIType.mainScreen);
    const { gd, guim, uim } = me.game;
    const led = [300, 301].map((guide) => {
      gd.task.sendNotif('guide', guide);
      me.wait(300);
      me.tap(guim.target as Box);
      me.wait(300);
      const opened = [UIType.bag, UIType.character].find((window) => uim.getUI(window));
      uim.hide(opened as number);
      me.wait(300);
      return opened;
    });
    expect(led).toEqual([UIType.bag, UIType.character]);
  },
);

test('a hint on the main screen waits until the hunt is over, and Escape puts it away', () => {
  const me = new Client();
  me.enter();
  me.open(UIType.mainScreen);
  const { gd, emIns, mStage } = me.game;
  const says = () => me.texts.some((text) => text.includes('打怪所得'));
  gd.arpgInst.exchangeBlows(Object.values(emIns.getAllMonster())[0] as Entity);
  gd.task.sendNotif('guide', 300);
  me.wait(5000);
  expect(says()).toBe(false);
  me.wait(5000);
  expect(says()).toBe(true);
  mStage.key('keydown', { key: 'Escape', keyCode: 27, ctrlKey: false, shiftKey: false });
  me.wait(200);
  expect(says()).toBe(false);
});

test('hints come one at a time: what belongs to the open window first, the bag once it is closed', () => {
  const me = new Client();
  me.enter();
  const { cm, gd, uim } = me.game;
  cm.guide = { ...cm.guide, 5: { id: 5, steps: [step, { ...step, target: 'btn_close', showText: '关上它' }] } };
  me.open(UIType.mainScreen);
  me.open(SAMPLES);
  const says = () => ['按这里', '关上它', '打怪所得'].filter((text) => me.texts.some((one) => one.includes(text)));
  const tell = (id: number) => {
    gd.task.sendNotif('guide', id);
    me.wait(200);
    return says();
  };
  expect([tell(300), tell(5)]).toEqual([[], ['按这里']]);
  me.tap('确 定');
  me.wait(200);
  expect(says()).toEqual(['关上它']);
  uim.hide(SAMPLES);
  me.wait(200);
  expect(says()).toEqual(['打怪所得']);
});

test('beside a talk its own hint comes first, and none shows on what lies over it', () => {
  const me = new Client();
  me.capability.mobileUI = false;
  me.enter();
  const { cm, gd, uim } = me.game;
  cm.guide = { ...cm.guide, 5: { id: 5, steps: [{ ...step, target: 'btn_cure0', window: UIType.npcFunction }] } };
  me.open(UIType.mainScreen);
  const says = () => ['按这里', '打怪所得'].filter((text) => me.texts.some((one) => one.includes(text)));
  const tell = (id: number) => {
    gd.task.sendNotif('guide', id);
    me.wait(500);
    return says();
  };
  expect(tell(300)).toEqual(['打怪所得']);
  const talk = me.open(UIType.npcFunction, new UIData(Object.values(cm.npc).find((npc) => npc?.little === '治疗')));
  expect(tell(5)).toEqual(['按这里']);
  const bag = me.open(UIType.bag);
  bag.position.copyFrom(talk.position);
  me.wait(200);
  expect(says()).toEqual([]);
  uim.hide(UIType.bag);
  me.wait(200);
  expect(says()).toEqual(['按这里']);
});

test('a task starts its guide as often as it may', () => {
  const { me, tell, skip } = start();
  const again = (id: number, state = 2) => {
    const shown = tell({ id, state });
    skip();
    return shown;
  };
  expect([again(7, 1), again(7), again(7), again(8), again(8), again(99)]).toEqual([false, true, false, true, true, false]);
  me.gameVars.guide = true;
  expect([again(8), tell(undefined)]).toEqual([false, false]);
});

test('no hint comes for a task that is done, nor for a window that was closed, though another has such a part', () => {
  const { me, tell } = start();
  const { gd, uim } = me.game;
  const comes = () => {
    me.open(SAMPLES);
    me.wait(200);
    return me.texts.includes('按这里');
  };
  expect(tell({ id: 8, state: 2 })).toBe(true);
  uim.hide(SAMPLES);
  me.wait(200);
  expect(comes()).toBe(false);
  uim.hide(SAMPLES);
  tell({ id: 8, state: 2 });
  gd.task.sendNotif('task', { id: 8, state: 3 });
  expect(comes()).toBe(false);
  uim.hide(SAMPLES);
  tell({ id: 8, state: 2 });
  gd.task.sendNotif('task', { id: 8, state: 2 });
  expect(comes()).toBe(true);
});

test.each([
  [SAMPLES, true],
  [UIType.rebirth, false],
])('what stands on window %s is shown there, not on another that has such a part', (window, shown) => {
  const { tell } = start({ guide: { 5: { id: 5, steps: [{ ...step, window }] } } });
  expect(tell(5)).toBe(shown);
});

test('whoever turns aside on the way to somebody isn’t told at the next one what to do there', () => {
  const me = new Client();
  const player = me.enter();
  const { gd, cm, emIns } = me.game;
  player.game.world.travel(player, { mapId: 1, x: 25, y: 30 });
  me.wait(1000);
  const { id = 0, goals } = Object.values(cm.task).find((task) => task?.name === '行商的规矩') ?? {};
  const follow = () => gd.task.follow({ id, state: 2, type: 1, goalDataList: [{ goalId: Number(goals), curCount: 0 }] });
  const says = () => me.texts.includes('他把货都摆出来了，看看去。');
  follow();
  me.wait(500);
  const HEALER = 3;
  gd.arpgInst.findNPCid = HEALER;
  emIns.firstPlayer?._entityAI?.preMovePoint(30, 35);
  for (let i = 0; i < 500 && !me.texts.includes('药师'); i++) {
    me.wait(20);
    expect(says()).toBe(false);
  }
  me.wait(200);
  expect([me.texts.includes('药师'), me.game.guim.teaches]).toEqual([true, false]);
  follow();
  me.wait(8000);
  expect(says()).toBe(true);
});

test('where the hand has no room beside a task it lies on it, not on the next one', () => {
  const me = new Client();
  me.capability.mobileUI = false;
  me.enter();
  me.open(UIType.mainScreen);
  me.game.gd.task.sendNotif('guide', 302);
  me.wait(300);
  const { target } = me.game.guim;
  const hand = me
    .find('就会自己上路')
    .parent?.parent?.children.find(({ children: [picture] }) => (picture as Image)?.source === 'pointing');
  const { x = 0, y = 0, width = 0, height = 0 } = hand?.getBounds() ?? {};
  expect([target?.hitTest(x, y), target?.hitTest(x + width - 1, y + height - 1)]).toEqual([true, true]);
});

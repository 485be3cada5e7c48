import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { Renderer } from '../../kit/renderer.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BagLuckyWheelDialogPop } from './BagLuckyWheelDialogPop.ts';
import type { BagRandomBoxDialogPop } from './BagRandomBoxDialogPop.ts';
import type { CangBaoTuCtrl } from './CangBaoTuCtrl.ts';
import type { GiftBagPop } from './GiftBagPop.ts';
import type { specificBoxPop } from './specificBoxPop.ts';

const [GIFT, CHOICE, RANDOM, WHEEL, MAP] = [39051, 39052, 39053, 39054, 39055];
const [DUST, BREAK] = [3045, 3044];

function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  const use = (itemId: number) => {
    gd.bag.sendReqUseItem(1, itemId, 0, Object.values(gd.bag.bagDic).find((one) => one.itemId === itemId)?.lid);
    me.wait(100);
  };
  return { me, player, gd, uim, use };
}

test('a gift box gives what was chosen, for no more boxes than there are', () => {
  const { me, gd, uim, use } = start();
  use(GIFT);
  const box = uim.getUI<GiftBagPop>(UIType.giftBag) as GiftBagPop;
  const dust = gd.bag.getCount(DUST);
  me.tap(box.btn_get);
  expect([me.texts.includes('请选择想要的奖励'), gd.bag.getCount(GIFT)]).toEqual([true, 3]);
  me.tap(box.list_items.row(5) as Renderer);
  box.count.txt_input.type('5');
  me.tap(box.btn_get);
  me.wait(200);
  expect([gd.bag.getCount(GIFT), gd.bag.getCount(DUST) - dust, uim.getUI(UIType.giftBag)]).toEqual([0, 60, undefined]);
});

test('a box of its own tells its state, and is only looked at from an activity', () => {
  const { me, gd, uim, use } = start();
  const box = (data: object, look?: boolean) => {
    const window = me.open<specificBoxPop>(UIType.boxPreview, new UIData({ itemId: CHOICE, ...data }, look));
    const { btn_get, txt_time, txt_ylq } = window;
    return [btn_get.visible && btn_get.enabled, txt_time.visible && txt_time.text.endsWith('到期'), txt_ylq.visible];
  };
  const lid = Object.values(gd.bag.bagDic).find(({ itemId }) => itemId === CHOICE)?.lid;
  expect(box({ lid })).toEqual([true, false, false]);
  expect(box({ lid, time: 1000 })).toEqual([true, true, false]);
  expect(box({ lid, time: 1000 }, true)).toEqual([false, false, false]);
  gd.activity.QiLinBoxDic[String(lid)] = 1;
  expect(box({ lid })).toEqual([false, false, true]);
  delete gd.activity.QiLinBoxDic[String(lid)];
  uim.hide(UIType.boxPreview);

  use(CHOICE);
  const window = uim.getUI<specificBoxPop>(UIType.boxPreview) as specificBoxPop;
  const had = gd.bag.getCount(BREAK);
  me.tap(window.item_list.row(0) as Renderer);
  me.tap(window.btn_get);
  me.wait(200);
  expect([gd.bag.getCount(BREAK) - had, gd.bag.getCount(CHOICE)]).toEqual([10, 0]);
});

test('the light stops at the prize; without it boxes open at once and by themselves, and nothing drawn is lost', () => {
  const { me, gd, uim, use } = start();
  const left = () => gd.bag.getCount(RANDOM);
  use(RANDOM);
  const dialog = uim.getUI<BagRandomBoxDialogPop>(UIType.randomBox) as BagRandomBoxDialogPop;
  expect(left()).toBe(12);
  me.tap(dialog.btn_open);
  me.wait(300);
  expect([left(), dialog.item.data?.isNull, dialog.btn_open.enabled]).toEqual([11, true, false]);
  me.wait(3000);
  expect([dialog.item.data?.itemId, dialog.btn_open.label]).toEqual([expect.any(Number), '开启下个']);
  me.tap(dialog.checkbox);
  me.tap(dialog.btn_open);
  me.wait(100);
  expect([left(), dialog.btn_open.enabled]).toEqual([10, true]);
  me.tap('自动开启');
  me.wait(8000);
  expect([left(), me.texts.includes('自动开启')]).toEqual([0, true]);
  me.tap(dialog.checkbox);
  expect(me.texts).not.toContain('自动开启');
});

test('the wheel asks before it opens, turns, and pays when its window is closed early', () => {
  const { me, gd, uim, use } = start();
  const money = gd.bag.allmoney;
  use(WHEEL);
  me.tap('确 定');
  me.wait(100);
  const wheel = uim.getUI<BagLuckyWheelDialogPop>(UIType.luckyWheel) as BagLuckyWheelDialogPop;
  me.tap(wheel.btn_open);
  me.wait(300);
  expect([gd.bag.getCount(WHEEL), gd.bag.allmoney]).toEqual([4, money]);
  uim.hide(UIType.luckyWheel);
  me.wait(200);
  expect(gd.bag.allmoney).toBeGreaterThan(money);
});

test('a treasure map leads to its spot, and there is something to dig', () => {
  const { me, gd, uim, use } = start();
  // The main screen shows the bar of digging.
  me.open(UIType.mainScreen);
  use(MAP);
  const map = uim.getUI<CangBaoTuCtrl>(UIType.treasureMap) as CangBaoTuCtrl;
  expect([map.btn.label, me.texts.includes('(54,82)')]).toEqual(['前往寻宝', true]);
  me.tap(map.btn);
  me.wait(6000);
  expect(map.btn.label).toBe('挖宝');
  me.tap(map.btn);
  me.wait(1000);
  expect([map.btn.label, me.texts.includes('挖宝中')]).toEqual(['正在挖宝', true]);
  // Whoever walks away digs no more.
  gd.map.gotoStagePoint(56, 82, gd.map.curMapId);
  me.wait(4000);
  expect([map.btn.label, me.texts.includes('挖宝中'), gd.bag.getCount(MAP)]).toEqual(['前往寻宝', false, 1]);
  me.tap(map.btn);
  me.wait(1000);
  me.tap(map.btn);
  me.wait(4000);
  expect([!!uim.getUI(UIType.treasureMap), gd.bag.getCount(MAP)]).toEqual([false, 0]);
});

test('its button leads on when another map lies between, but nobody is dragged there who came for something else', () => {
  const { me, gd, uim, use } = start();
  use(39056);
  const map = uim.getUI<CangBaoTuCtrl>(UIType.treasureMap) as CangBaoTuCtrl;
  const town = gd.map.curMapId;
  gd.arpgInst.sendNotif('mapStands');
  expect(me.game.emIns.firstPlayer?.pathArr?.length ?? 0).toBe(0);
  me.tap(map.btn);
  me.wait(1500);
  expect(gd.map.curMapId).not.toBe(town);
  me.wait(20_000);
  expect(map.btn.label).toBe('挖宝');
});

test('a prize that finds no place comes by letter, and the next box opens', () => {
  const { me, player, gd, uim, use } = start();
  use(RANDOM);
  const dialog = uim.getUI<BagRandomBoxDialogPop>(UIType.randomBox) as BagRandomBoxDialogPop;
  me.tap(dialog.checkbox);
  const bag = player.role.parts.bag as { cells: number; items: object[] };
  bag.cells = bag.items.length;
  player.role.parts.prize = { prize: [2000102, 1] };
  me.tap(dialog.btn_open);
  me.wait(300);
  expect(me.texts).toContain('背包已满，奖励已通过邮件发放');
  expect([gd.bag.getCount(RANDOM), gd.bag.getCount(2000102)]).toEqual([11, 0]);
  expect((player.role.parts.letters as { list: { items?: string }[] }).list[0]?.items).toBe('2000102#1');
});

import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { AlertDialog } from '../../alert/AlertDialog.ts';
import type { BatchItemUseAlert } from '../../alert/batches.ts';
import type { BagEquipRender } from '../../controls/BagEquipRender.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BagItemHandldeDialog } from './BagItemHandldeDialog.ts';
import type { BagPop } from './BagPop.ts';

const SWORD = 2010401;
const CHEST = 3032;
const POTION = 3001;

function start(touch = true) {
  const me = new Client();
  me.capability.mobileUI = touch;
  const player = me.enterVeteran();
  me.wait(300);
  const bag = me.open<BagPop>(UIType.bag);
  const { gd, uim } = me.game;
  const cell = (place: number) => bag.itemList.row(place) as BagEquipRender;
  const recordOf = (itemId: number) => {
    const record = Object.values(gd.bag.bagDic).find((one) => one.itemId === itemId);
    if (!record) throw new Error(`there is no ${itemId} in the bag`);
    return record;
  };
  const placeOf = (itemId: number) => recordOf(itemId).gridIndex;
  const twice = (place: number) => {
    me.tap(cell(place));
    me.wait(100);
    me.tap(cell(place));
    me.wait(500);
  };
  const move = (from: number, to: number) => {
    const [a, b] = [cell(from).getGlobalPosition(), cell(to).getGlobalPosition()];
    me.drag(cell(from), b.x - a.x, b.y - a.y);
    me.wait(300);
  };
  return { me, player, gd, uim, bag, cell, recordOf, placeOf, twice, move };
}

test('two taps use a potion; one shows the better weapon beside the worn one, and its button wears it', () => {
  const { me, player, gd, cell, placeOf, twice } = start();
  player.game.world.person(player).life.hp = 1;
  twice(placeOf(POTION));
  expect(gd.bag.getCount(POTION)).toBe(98);

  const place = placeOf(SWORD);
  me.tap(cell(place));
  me.wait(500);
  expect(me.texts).toEqual(expect.arrayContaining(['玄铸·镇岳重剑', '玄铸·破军刀', '已穿戴']));
  me.tap('穿戴');
  me.wait(300);
  expect([gd.player.equipInfo[1]?.itemId, cell(place).data?.itemId]).toEqual([SWORD, 2010301]);
  expect(me.texts).not.toContain('需要等级：80级');
});

test('a material leads where it is needed', () => {
  const { me, uim, recordOf, twice } = start();
  const SAND = 93705;
  me.game.net.BagModel.ins().move(recordOf(SAND).lid, 0);
  me.wait(300);
  twice(0);
  expect(uim.getUI(UIType.formations)).toBeDefined();
});

test('items are dragged to another cell, but not to a locked or reserved one, and tidied', () => {
  const { me, gd, bag, placeOf, move, recordOf } = start();
  const said = () => me.texts.filter((text) => /尚未开启|已占用!/.test(text));
  move(placeOf(SWORD), 40);
  expect(placeOf(SWORD)).toBe(40);
  me.tap(bag.btn_oneKey);
  me.wait(300);
  expect(placeOf(SWORD)).toBeLessThan(placeOf(POTION));

  // A potion on the quick-use bar takes the last usable cell.
  me.game.net.BagModel.ins().move(recordOf(POTION).lid, 10001);
  me.game.net.BagModel.ins().move(recordOf(SWORD).lid, 144);
  me.wait(300);
  me.open(UIType.bag, new UIData(undefined, 3));
  expect(me.texts).toContain('快捷栏\n已占用');
  move(0, 39);
  expect(said()).toEqual(['快捷栏已占用!']);
  move(0, 40);
  expect(said()).toContain('背包格子尚未开启');
  expect([placeOf(SWORD), gd.bag.getCount(SWORD)]).toEqual([144, 1]);
});

test('what lies in a cell that the quick-use bar now takes is moved to the next free one', () => {
  const { me, recordOf, placeOf } = start();
  const { move } = me.game.net.BagModel.ins();
  move(recordOf(SWORD).lid, 183);
  me.wait(300);
  move(recordOf(POTION).lid, 10001);
  me.wait(300);
  expect(placeOf(SWORD)).toBe(182);
  move(recordOf(CHEST).lid, 10002);
  me.wait(300);
  expect(placeOf(SWORD)).toBe(181);
});

test('the dialog takes no more than there is, also when that became less', () => {
  const { me, gd, uim, recordOf } = start();
  const { lid, count } = recordOf(POTION);
  const ask = (typed: string) => {
    const dialog = me.open<BagItemHandldeDialog>(UIType.itemQuantity, new UIData(3, [POTION, lid, -1, count]));
    dialog.count.txt_input.type(typed);
    return dialog;
  };
  me.tap(ask('9').btn_agree);
  me.wait(200);
  expect([gd.bag.getCount(POTION), uim.getUI(UIType.itemQuantity)]).toEqual([90, undefined]);
  me.tap(ask('abc').btn_agree);
  me.wait(200);
  expect(gd.bag.getCount(POTION)).toBe(89);
  const late = ask('99');
  me.game.net.MapModel.ins().drop(lid, 80);
  me.wait(200);
  me.tap(late.btn_agree);
  me.wait(200);
  expect(gd.bag.getCount(POTION)).toBe(0);
});

test('more cells make more tabs, and the warehouse has one', () => {
  const { me, bag, uim, gd } = start();
  expect(bag.tabNumbers).toEqual([0, 1, 2, 3, 99]);
  gd.bag.changeAddCount({ addGridCount: 23, emptyGridCount: 50, maxGridCount: 191 });
  expect(bag.tabNumbers).toEqual([0, 1, 2, 3, 99]);
  gd.bag.changeAddCount({ addGridCount: 0, emptyGridCount: 0, maxGridCount: 120 });
  expect(bag.tabNumbers).toEqual([0, 1, 2, 99]);
  me.tap('仓库');
  expect(uim.getUI(UIType.storage)).toBeDefined();
});

test('the inscription bag takes the place of the items, is tidied by itself and tells what an inscription is', () => {
  const { me, gd, bag, cell, move } = start();
  const shown = () => bag.itemList.items.source.flatMap((one) => one?.config?.[0] ?? []);
  const shards = [2101010, 2101010, 2101010];
  me.tap('铭文背包');
  me.wait(100);
  expect([bag.tabNumbers.length, shown()]).toEqual([1, [3201, 3202, 3203, 3201, 3204, ...shards]]);
  move(0, 47);
  expect(cell(47).data?.config?.[0]).toBe(3201);
  me.tap(bag.btn_oneKey);
  me.wait(300);
  expect(shown()).toEqual([3201, 3201, 3202, 3203, 3204, ...shards]);
  me.tap(cell(4));
  me.wait(500);
  expect(me.texts).toContain('铭文·寿');
  me.tap('道具背包');
  me.wait(100);
  expect(shown().length).toBe(Object.values(gd.bag.bagDic).filter(({ gridIndex }) => gridIndex < 48).length);
});

test('the mouse: two clicks use an item, one here and one there move it, and with the right button one is enough', () => {
  const { me, gd, cell, placeOf, twice } = start(false);
  const carries = () => me.game.dragManager._touchStatus;
  /** Of several boxes one chooses how many. */
  const open = () => {
    me.wait(300);
    me.tap((me.game.uim.getUI(UIType.batchUse) as BatchItemUseAlert).btn_sure);
    me.wait(300);
  };
  twice(placeOf(CHEST));
  open();
  expect([gd.bag.getCount(CHEST), carries()]).toEqual([2, false]);
  me.tap(cell(placeOf(CHEST)));
  me.wait(500);
  // Loot draws the bag anew: what is carried isn't seen twice.
  me.game.net.UserModel.ins().command(`item ${POTION} 1`);
  me.wait(300);
  expect(cell(placeOf(CHEST)).icon.visible).toBe(false);
  me.tap(cell(45));
  me.wait(300);
  expect([placeOf(CHEST), carries()]).toEqual([45, false]);
  me.button = 2;
  me.tap(cell(45));
  open();
  expect([gd.bag.getCount(CHEST), carries()]).toEqual([1, false]);
});

test('the mouse: while a thing is carried its places lie above the windows, and on the map it is thrown away', () => {
  const { me, gd, uim, bag, cell, placeOf, recordOf } = start(false);
  me.open(UIType.mainScreen);
  me.wait(500);
  uim.show(UIType.bag);
  const { children } = me.game.zorlGame.baseLayer.topLayer;
  me.tap(cell(placeOf(CHEST)));
  me.wait(500);
  const [hand, keys] = [...children] as UIBase[];
  expect([children.length, hand && hand.y + hand.height <= bag.y, keys && keys.x + keys.width <= bag.x]).toEqual([2, true, true]);
  me.tap((keys as UIBase).children[4] as UIBase);
  me.wait(300);
  expect([children.length, gd.player.handyKeys.some(({ param }) => param === CHEST)]).toEqual([0, true]);

  const { lid } = recordOf(SWORD);
  me.tap(cell(placeOf(SWORD)));
  expect(children).toEqual([]);
  me.wait(500);
  me.pointer('pointerdown', 300, 300);
  me.pointer('pointerup', 300, 300);
  me.tap((me.game.zorlGame.baseLayer.alerts.children.at(-1) as AlertDialog).btn_agree);
  me.wait(300);
  expect(Object.values(gd.bag.bagDic).some((one) => one.lid.equals(lid))).toBe(false);
});

test('a piece without level is worn at once, of two needs one is enough, and a rebirth that lacks is told', () => {
  const { me, gd, recordOf } = start();
  const [FREE, EITHER, LATER] = [2900111, 2900112, 2900113];
  for (const itemId of [FREE, EITHER, LATER]) {
    const { lid } = recordOf(itemId);
    gd.bag.wearEquip(me.game.cm.item[itemId], lid, { itemId, config: me.game.cm.item[itemId] } as never);
    me.wait(300);
  }
  const worn = Object.values(gd.player.equipInfo).map(({ itemId }) => itemId);
  expect([FREE, EITHER, LATER].map((itemId) => worn.includes(itemId))).toEqual([true, true, false]);
  expect(me.texts).toContain('转生等级不足');
});

test('a level that is reached while the bag is open leaves the counts at its tabs, and may open the way to war skills', () => {
  const { gd, bag } = start();
  const seen = () => [
    bag.btn_warskill.visible,
    bag
      .tabButton(1)
      ?.children.map((one) => ('text' in one ? one.text : ''))
      .join(''),
  ];
  const { level } = gd.player;
  const before = seen();
  gd.player.level = 1;
  gd.player.sendNotif('level');
  expect(seen()[0]).toBe(false);
  gd.player.level = level;
  gd.player.sendNotif('level');
  gd.player.sendNotif('gatesChanged');
  expect(seen()).toEqual(before);
});

import { expect, test, vi } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { AlertDialog } from '../../alert/AlertDialog.ts';
import type { Button } from '../../kit/button.ts';
import type { Renderer } from '../../kit/renderer.ts';
import type { Long } from '../../net/Long.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BagItemHandldeDialog } from './BagItemHandldeDialog.ts';
import type { BagPop } from './BagPop.ts';
import type { RecyclePop } from './RecyclePop.ts';
import type { StoragePop } from './StoragePop.ts';

const SWORD = 2010401;
const IRON = 3041;
const CARD = 3047;

function start(touch = true) {
  const me = new Client();
  me.capability.mobileUI = touch;
  me.enterVeteran();
  me.wait(300);
  const bag = me.open<BagPop>(UIType.bag);
  const { gd } = me.game;
  /** The cell of the bag that shows it, on whichever page. */
  const cellOf = (fits: (one: (typeof gd.bag.itemList)[number]) => boolean) => {
    const place = Object.values(gd.bag.bagDic).find(fits)?.gridIndex ?? -1;
    me.open(UIType.bag, new UIData(undefined, Math.floor(place / 48)));
    return bag.itemList.row(place % 48);
  };
  const inBag = (itemId: number) => cellOf((one) => one.itemId === itemId);
  const tap = (cell: Renderer | undefined, taps = 1) => {
    for (let tap = 0; tap < taps; tap++) {
      me.tap(cell as Renderer);
      me.wait(100);
    }
    me.wait(400);
  };
  return { me, gd, cellOf, inBag, tap };
}

test('what goes into the warehouse comes out as it was, in whole or in part', () => {
  const { me, gd, cellOf, inBag, tap } = start();
  me.tap('仓库');
  me.wait(200);
  const store = me.game.uim.getUI<StoragePop>(UIType.storage) as StoragePop;
  const stored = (itemId: number) => gd.bag.storageList.filter((one) => one.itemId === itemId).reduce((sum, { count }) => sum + count, 0);
  const fused = Object.values(gd.bag.bagDic).find(({ extraType }) => extraType.includes(5));
  tap(
    cellOf((one) => one === fused),
    2,
  );
  expect(gd.bag.storageList.find(({ lid }) => String(lid) === String(fused?.lid))).toMatchObject({ extraType: fused?.extraType });

  me.tap(store.fast_check);
  tap(inBag(SWORD));
  expect([gd.bag.getCount(SWORD), stored(SWORD)]).toEqual([0, 1]);
  const at = store.itemList.items.source.findIndex((one) => one?.itemId === SWORD);
  tap(store.itemList.row(at), 2);
  expect([gd.bag.getCount(SWORD), stored(SWORD)]).toEqual([1, 0]);

  const [had, kept] = [gd.bag.getCount(IRON), stored(IRON)];
  tap(store.itemList.row(0), 2);
  me.tap('最大');
  me.tap(me.game.uim.getUI<BagItemHandldeDialog>(UIType.itemQuantity)?.btn_agree as Button);
  me.wait(200);
  expect([gd.bag.getCount(IRON), stored(IRON)]).toEqual([had + kept, 0]);
});

test('a ticked group chooses its pieces but the good ones; what is chosen becomes its yield', () => {
  const { me, gd, inBag, tap } = start();
  const recycle = me.open<RecyclePop>(UIType.recycling);
  const chosen = () => Object.keys(gd.bag.recycleLids).map((lid) => gd.bag.bagDic[lid]?.itemId);
  me.tap('神兵装备');
  me.wait(200);
  expect([recycle.selectId[4], chosen()]).toEqual([1, []]);
  me.tap('粗制装备');
  me.wait(200);
  expect(chosen()).toEqual([2010101, 2010104, 2010105]);
  tap(inBag(2010105));
  const gold = gd.bag.gold;
  me.tap(recycle.btn_recycle);
  me.wait(200);
  expect([gd.bag.gold - gold, gd.bag.getCount(2010105), chosen()]).toEqual([480, 1, []]);

  me.tap(recycle.auto);
  me.wait(300);
  expect([me.texts.includes('需要：灵宠会员'), recycle.auto.selected]).toEqual([true, false]);
  me.game.net.UserModel.ins().command(`item ${CARD}`);
  me.wait(100);
  gd.bag.sendReqUseItem(1, CARD);
  me.wait(200);
  me.tap(recycle.auto);
  me.wait(200);
  expect([gd.bag.autoRecycleBoo, recycle.auto.selected]).toEqual([true, true]);
});

test('no group chooses what was improved or left out; by hand it goes after a question that names what is lost', () => {
  const { me, gd, cellOf, tap } = start();
  const swords = () => gd.bag.equipList.filter(({ itemId }) => itemId === 2010101);
  me.game.net.UserModel.ins().command('item 2010101 2');
  me.wait(200);
  const [starred, left, plain] = swords();
  if (!starred || !left || !plain) throw new Error('there are too few swords');
  const luck = vi.spyOn(Math, 'random').mockReturnValue(0);
  me.game.net.EquipModel.ins().raiseStar(starred.lid, 1, 0, 0, false, 0, 1);
  me.wait(200);
  luck.mockRestore();
  const recycle = me.open<RecyclePop>(UIType.recycling);
  const isChosen = () => [starred, left, plain].map(({ lid }) => String(lid) in gd.bag.recycleLids);
  me.tap('粗制装备');
  me.wait(200);
  expect(isChosen()).toEqual([false, true, true]);
  tap(cellOf((one) => one === left));
  // What comes meanwhile isn't chosen either.
  me.game.net.UserModel.ins().command('item 2010101 1');
  me.wait(200);
  const come = swords().find((one) => ![starred, left, plain].includes(one));
  me.tap('精制装备');
  me.wait(200);
  expect([...isChosen(), String(come?.lid) in gd.bag.recycleLids]).toEqual([false, false, true, false]);
  tap(cellOf((one) => one === starred));
  me.find('将一并失去：强星 1星');
  me.tap((me.game.zorlGame.baseLayer.alerts.children.at(-1) as AlertDialog).btn_agree);
  me.tap(recycle.btn_recycle);
  me.wait(200);
  expect(swords()).toEqual([left, come]);
});

test('with the mouse a click chooses and picks nothing up; what may not go is neither chosen nor put on', () => {
  const { me, gd, inBag, tap } = start(false);
  me.open<RecyclePop>(UIType.recycling);
  const chosen = () => Object.keys(gd.bag.recycleLids).length;
  const before = gd.bag.recycleLids;
  tap(inBag(SWORD));
  expect([chosen(), me.game.dragManager._touchStatus]).toEqual([1, false]);
  tap(inBag(SWORD));
  expect([chosen(), before]).toEqual([0, gd.bag.recycleLids]);

  const { lid } = Object.values(gd.bag.bagDic).find(({ itemId }) => itemId === SWORD) as { lid: Long };
  me.game.net.InsureequipModel.ins().insure(1, lid);
  me.wait(100);
  const worn = gd.player.equipInfo[1]?.itemId;
  tap(inBag(SWORD), 2);
  expect(me.texts).toContain('保险状态的装备无法回收');
  me.wait(4000);
  me.game.net.BagModel.ins().recycle([lid], 1);
  me.wait(200);
  expect(me.texts).toContain('保险状态的装备无法回收');
  expect([chosen(), gd.player.equipInfo[1]?.itemId, gd.bag.getCount(SWORD)]).toEqual([0, worn, 1]);
});

import { expect, test } from 'vitest';
import { Client, SAMPLES, UIData } from '../../test/client.ts';
import type { CostsPage } from '../../test/costs.ts';
import type { SamplesPop } from '../../test/samples.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { StoreBuyItemAlert } from './StoreBuyItemAlert.ts';
import type { ZWayGetOfBuyItemRender } from './wayRows.ts';
import type { ZWayGetDialog } from './ZWayGetDialog.ts';

function start() {
  const me = new Client();
  me.enterVeteran();
  me.wait(200);
  return { me, ...me.game };
}

test('a row of a shop is bought in the number chosen, up to its limit', () => {
  const { me, gd, uim } = start();
  const dialog = me.open<StoreBuyItemAlert>(UIType.buyItem, new UIData({ storeId: 111, initNum: 1 }));
  me.tap('最大');
  expect([dialog.buyNum.value, dialog.totalPrice.text, dialog.txt_risen.text]).toEqual([5, '700', '每多买一个，价格都会上涨']);
  gd.bag.coins = { ...gd.bag.coins, 2: 0, 6: 400 };
  me.tap('最大');
  expect(dialog.buyNum.value).toBe(3);
  const { txt_input } = dialog.buyNum;
  txt_input.focus();
  txt_input.type('');
  gd.bag.sendNotif('bag', true);
  expect(txt_input.text).toBe('');
  txt_input.type('0');
  txt_input.blur();
  expect(dialog.buyNum.value).toBe(1);
  me.tap(dialog.buyNum.btn_more);
  const [had, money] = [gd.bag.getCount(3031), gd.bag.allmoney];
  me.game.mStage.key('keydown', { key: 'Enter', keyCode: 13, ctrlKey: false, shiftKey: false });
  me.tap('确 定');
  me.wait(100);
  expect([gd.bag.getCount(3031), gd.bag.allmoney, uim.getUI(UIType.buyItem)]).toEqual([had + 2, money - 220, undefined]);

  const limited = me.open<StoreBuyItemAlert>(UIType.buyItem, new UIData({ storeId: 101, initNum: 1, limitNum: 1 }));
  limited.buyNum.txt_input.type('2');
  expect([limited.buyNum.value, limited.buyNum.btn_more.enabled, me.texts.includes('最多还可购买1个')]).toEqual([1, false, true]);
  const soldOut = me.open<StoreBuyItemAlert>(UIType.buyItem, new UIData({ storeId: 101, initNum: 1, limitNum: 0 }));
  expect([soldOut.buyNum.value, soldOut.buyBtn.enabled]).toEqual([0, false]);
});

test('the ways to an item sell it, lead to where it is found, and go with the window behind them', () => {
  const { me, gd, uim } = start();
  const ways = (itemId: number) => me.open<ZWayGetDialog>(UIType.itemSources, new UIData(undefined, itemId));
  const potions = ways(3003).list_buy.row(0) as ZWayGetOfBuyItemRender;
  const had = gd.bag.getCount(3003);
  me.tap(potions.btn_buy);
  me.wait(100);
  expect(gd.bag.getCount(3003)).toBe(had + 10);
  potions.input_buy.type('5');
  gd.bag.sendNotif('bag', true);
  expect(potions.input_buy.text).toBe('5');
  // The row says 79.9万.
  potions.input_buy.type('999');
  me.tap(potions.btn_buy);
  me.find('是否花费799200金币');
  me.tap('取 消');
  expect(gd.bag.getCount(3003)).toBe(had + 10);
  const walks: number[][] = [];
  gd.map.gotoStagePoint = (x, y) => !!walks.push([x, y]);
  me.tap('东边石林');
  me.wait(500);
  expect([uim.getUI(UIType.itemSources), walks.length]).toEqual([undefined, 1]);
  ways(5001);
  me.find('暂无获取途径');
  me.open(UIType.bag);
  uim.hide(UIType.bag);
  expect(uim.getUI(UIType.itemSources)).toBeUndefined();
});

test('a cost line tells whether the bag holds it all', () => {
  const { me } = start();
  const page = me.open<SamplesPop>(SAMPLES, new UIData(null, 8)).page as CostsPage;
  expect(me.texts).toEqual(expect.arrayContaining(['消耗：', '消耗：无', '100000', '购买使用', '剩余5次']));
  expect([page.cost?.satisfied(), page.cost?.setCost('1#1000'), page.cost?.setCost('')]).toEqual([false, true, true]);
});

import { expect, test } from 'vitest';
import { Client, UIData } from '../../test/client.ts';
import type { CompoundRow } from '../tables/items.ts';
import { UIType } from '../ui/uiTypes.ts';
import type { BatchDialog } from './BatchDialog.ts';
import type { TianfuBatchAlert } from './TianfuBatchAlert.ts';

function start() {
  const me = new Client();
  me.enterVeteran();
  me.wait(200);
  return { me, ...me.game };
}

test('many of an item are used at once; the slider and the number follow each other', () => {
  const { me, gd, uim } = start();
  const [pills] = gd.bag.itemList.filter(({ itemId }) => itemId === 3031);
  const dialog = me.open<BatchDialog>(UIType.batchUse, new UIData(pills));
  me.tap('最大');
  expect(dialog.hslider.value).toBe(5);
  dialog.count.choose(3);
  const had = gd.bag.getCount(3031);
  me.tap(dialog.btn_sure);
  me.wait(100);
  expect([gd.bag.getCount(3031), uim.getUI(UIType.batchUse)]).toEqual([had - 3, undefined]);

  const many = me.open<BatchDialog>(UIType.batchUse, new UIData({ itemId: 3031, count: 150 }));
  many.hslider.change.emit(50);
  expect(many.count.value).toBe(75);
});

test.each([
  ['it begins with one', { product: '3005#1', itemid1: '3041#6' }, 43, 1],
  ['one thing is missing', { product: '3005#1', itemid1: '3041#6&3033#1' }, 0, 0],
  ['up to the next hundred levels', { product: '3005#1', itemid1: '3041#1', type: 7 }, 20, 1],
])('compounding: %s', (_what, recipe, most, begins) => {
  const { me } = start();
  const dialog = me.open<BatchDialog>(UIType.batchCompound, new UIData({ id: 1, hero: 1, name: '', ...recipe } satisfies CompoundRow));
  expect([dialog.count.max, dialog.count.value, dialog.btn_sure.enabled]).toEqual([most, begins, most > 0]);
});

test('things are exchanged as often as chosen', () => {
  const { me, gd } = start();
  const dialog = me.open<BatchDialog>(UIType.batchExchange, new UIData({ cfgId: 9101, changeCount: 2 }));
  expect(dialog.count.value).toBe(3);
  const had = gd.bag.getCount(3032);
  me.tap(dialog.btn_sure);
  me.wait(200);
  expect(gd.bag.getCount(3032)).toBe(had + 3);
});

test('a talent rises level by level, no further than points and talent reach', () => {
  const { me, gd, uim } = start();
  gd.tianfuData.tfCount = 2;
  const [group, level] = Object.entries(gd.tianfuData.tfLvArr).find(([, now]) => now < 3) ?? [2, 0];
  const dialog = me.open<TianfuBatchAlert>(UIType.batchTalents, new UIData(1, gd.tianfuData.tfCls, Number(group), level));
  me.find(me.game.cm.tianfu[gd.tianfuData.tfCls]?.[Number(group)]?.[1]?.name ?? '?');
  dialog.upgradeNum.choose(4);
  me.find('只有2点天赋可支配');
  expect(dialog.upgradeNum.value).toBe(2);
  me.tap(dialog.upgradeBtn);
  me.wait(300);
  expect([gd.tianfuData.tfLvArr[Number(group)], uim.getUI(UIType.batchTalents)]).toEqual([level + 2, undefined]);
});

import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ActivityNewXunBaoPop } from '../activity/ActivityNewXunBaoPop.ts';
import type { ActivityPop } from '../activity/ActivityPop.ts';
import type { XunBaoExchange, XunBaoExchangeItem } from '../ballHunts/XunBaoExchange.ts';
import type { ActivityNewXunBaoPanel } from './ActivityNewXunBaoPanel.ts';
import type { MiBaoReward } from './MiBaoReward.ts';
import type { XunBaoPopNewWarehouse3 } from './XunBaoPopNewWarehouse3.ts';

const [WISH, HUNT, TREASURES] = [72, 2104, 2105];

function start(hunt = HUNT) {
  const me = new Client();
  me.enterVeteran();
  me.wait(500);
  const window = me.open<ActivityPop>(UIType.activities, new UIData(undefined, 83, hunt));
  me.wait(100);
  const host = window.basePop as never as ActivityNewXunBaoPop;
  return { me, host, page: host.curpage as ActivityNewXunBaoPanel, ...me.game };
}

test('a draw is asked for, runs over the cells, and shows what it brought; the next one needs neither', () => {
  const { me, page, gd, uim } = start();
  me.tap(page.btn_yc);
  me.tap('确 定');
  me.wait(1300);
  expect([gd.bag.getCount(WISH), uim.getUI(UIType.huntResult)]).toEqual([75, undefined]);
  me.wait(400);
  const result = uim.getUI(UIType.huntResult) as MiBaoReward;
  expect([gd.bag.getCount(WISH), result.list_item.items.length, result.btn_goon.label]).toEqual([74, 1, '再抽1次']);
  gd.xunbao.ask_xunbao = false;
  me.tap(result.btn_goon);
  me.wait(100);
  expect(gd.bag.getCount(WISH)).toBe(73);
  uim.hide(UIType.huntResult);

  gd.xunbao.ask_jumpAnimation = true;
  me.tap(page.btn_wsc);
  me.wait(100);
  expect([gd.bag.getCount(WISH), (uim.getUI(UIType.huntResult) as MiBaoReward).list_item.items.length]).toEqual([28, 50]);
  uim.hide(UIType.huntResult);
  // Too few are left: the player is told where to get more.
  me.tap(page.btn_wsc);
  me.wait(100);
  expect([gd.bag.getCount(WISH), !!uim.getUI(UIType.itemSources)]).toEqual([28, true]);
});

test('what was won is taken out of the store, or recycled up to a tier', () => {
  const { me, host, gd, net } = start();
  gd.xunbao.ask_xunbao = false;
  net.ActivityModel.ins().draw(HUNT, 1, 50);
  me.wait(100);
  me.game.uim.hide(UIType.huntResult);
  me.tap(host.r2);
  me.wait(100);
  const store = host.curpage as XunBaoPopNewWarehouse3;
  const won = store.list_item.items.source.map((item) => ({ itemId: item?.itemId ?? 0, count: item?.count ?? 0 }));
  expect([won.reduce((sum, { count }) => sum + count, 0) >= 50, store.txt_lv.text]).toEqual([true, '1阶及以下']);
  const stack = won.find(({ count }) => count > 1) ?? { itemId: 0, count: 0 };
  const had = gd.bag.getCount(stack.itemId);
  me.tap(store.btn_takeAll);
  me.wait(100);
  expect([gd.bag.getCount(stack.itemId) - had, store.list_item.items.length]).toEqual([stack.count, 0]);
  expect(gd.xunbao.mibaoMyRecords[4]?.length).toBe(50);
});

test('the hunt for treasures has a store of its own, and exchanges what it finds too much of', () => {
  const { me, host, page, gd, uim } = start(TREASURES);
  gd.xunbao.ask_jumpAnimation = true;
  gd.xunbao.ask_xunbao = false;
  me.tap(page.btn_sc);
  me.wait(100);
  expect([gd.bag.getCount(WISH), !!uim.getUI(UIType.ballHuntResult)]).toEqual([65, true]);
  uim.hide(UIType.ballHuntResult);
  me.tap(host.r1);
  me.wait(100);
  expect(me.texts.filter((text) => text.startsWith(gd.player.roleName))).not.toEqual([]);
  me.tap(host.r2);
  me.wait(100);
  const store = host.curpage as XunBaoPopNewWarehouse3;
  expect(store.list_item.items.source.reduce((sum, item) => sum + (item?.count ?? 0), 0)).toBeGreaterThanOrEqual(10);

  me.tap(host.r3);
  me.wait(100);
  const [dust, books] = [gd.bag.getCount(3045), gd.bag.getCount(3032)];
  const [first] = (host.curpage as XunBaoExchange).listArr.items.source;
  expect(first?.row.costid).toBe('3045#30');
  me.tap(((host.curpage as XunBaoExchange).listArr.row(0) as XunBaoExchangeItem).btn);
  me.wait(100);
  expect([dust - gd.bag.getCount(3045), gd.bag.getCount(3032) - books, me.texts.includes('剩余4次')]).toEqual([30, 1, true]);
});

import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { StoreBuyItemAlert } from '../../alert/StoreBuyItemAlert.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ExpBankPop } from './ExpBankPop.ts';
import type { Store } from './Store.ts';
import type { StoreItemRender } from './StoreItemRender.ts';
import type { Mall, StorePop, StoreReinPop } from './windows.ts';

function start() {
  const me = new Client();
  me.enterVeteran();
  me.wait(200);
  return { me, ...me.game };
}
/** The mall has pages within a page. */
function enterMall(me: Client, ...tabs: number[]): Store {
  const window = me.open<StorePop>(UIType.store, new UIData(undefined, ...tabs));
  me.wait(50);
  return (window.page as Mall).page as Store;
}

test('a shop sells, counts what is left, and drops rows that are used up', () => {
  const { me, gd, uim } = start();
  const page = enterMall(me);
  const row = (itemId: string | number) => page.storeList.items.source.findIndex((one) => one.itemId === itemId);
  const shown = (itemId: string | number) => page.storeList.row(row(itemId)) as StoreItemRender;
  // Each pill of the day has a price of its own.
  expect([shown(3031).txt_price.text, shown(3031).txt_limit.text]).toEqual(['50', '今日限购 : 4/4']);
  expect([3031, 3032].map((itemId) => shown(itemId).img_discount.source)).toEqual(['', 'discount_8']);
  const had = gd.bag.getCount(3031);
  me.tap(shown(3031).buyGro);
  me.wait(100);
  me.tap((uim.getUI(UIType.buyItem) as StoreBuyItemAlert).buyBtn);
  me.wait(100);
  expect([gd.bag.getCount(3031) - had, shown(3031).txt_price.text, shown(3031).txt_limit.text]).toEqual([1, '60', '今日限购 : 3/4']);

  const supplies = '3005#20&3006#20';
  expect(shown(supplies).things.items.source.map((one) => [one?.itemId, one?.count])).toEqual([
    [3005, 20],
    [3006, 20],
  ]);
  gd.store.toBuy({ storeCfg: page.storeList.items.source[row(supplies)] as never, count: 1 });
  me.wait(100);
  expect(row(supplies)).toBe(-1);
});

test('every way into the mall ends on the tab that has the thing', () => {
  const { me, cm, uim } = start();
  const wanted = new Map<string, number[]>();
  for (const [itemId, way] of Object.entries(cm.wayGeter))
    for (const id of way?.iconLink?.split('&') ?? []) {
      const { link = '' } = cm.iconLinker[Number(id)] ?? {};
      if (link.startsWith(`1#${UIType.store}#0`)) wanted.set(link, [...(wanted.get(link) ?? []), Number(itemId)]);
    }
  expect(wanted.size).toBeGreaterThan(1);
  for (const [link, items] of wanted) {
    const { storeList } = enterMall(me, ...link.split('#').slice(2).map(Number));
    const sold = storeList.items.source.map(({ itemId }) => itemId);
    expect(sold).toEqual(expect.arrayContaining(items));
    expect(uim.getUI<StorePop>(UIType.store)?.txt_title.text).toBe('商城');
    uim.hide(UIType.store);
  }
});

test('the guild says what it wants in place of a limit; the store opens on its recharge tab', () => {
  const { me, gd } = start();
  const page = me.open<StorePop>(UIType.guildStore).page as Store;
  const closed = page.storeList.row(4) as StoreItemRender;
  expect([closed.txt_limit.text, closed.buyGro.enabled]).toEqual(['150级可购买', false]);
  gd.player.level = 150;
  gd.player.sendNotif('gatesChanged');
  expect((page.storeList.row(4) as StoreItemRender).buyGro.enabled).toBe(true);
  const money = gd.bag.money;
  me.open(UIType.store, new UIData(undefined, 1));
  me.tap('¥ 6');
  me.tap('使用道具');
  me.wait(100);
  expect(gd.bag.money).toBe(money + 60);
});

test('the experience bank gives back what was stored, at the rate of the scrolls', () => {
  const { me, gd } = start();
  const page = me.open<StoreReinPop>(UIType.rebirthStore).page as ExpBankPop;
  me.tap('提取经验');
  me.find('请选择提取倍数');
  me.tap(page.btn_1);
  me.tap('提取经验');
  me.wait(100);
  expect([gd.bag.getCount(3052), gd.player.expPopAll.toNumber()]).toEqual([14, 70_000_000]);
  me.tap('提取10次');
  me.wait(100);
  expect([gd.bag.getCount(3052), gd.player.expPopAll.toNumber()]).toEqual([12, 0]);
  me.wait(3000);
  me.tap('提取经验');
  me.find('存储经验不足');
});

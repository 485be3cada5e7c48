import { expect, test } from 'vitest';
import { Bag } from '../../../sandbox/bag/Bag.ts';
import { equipmentId } from '../../../sandbox/tables/tiers.ts';
import { Client, UIData } from '../../../test/client.ts';
import type { AlertDialog } from '../../alert/AlertDialog.ts';
import { SettingId } from '../../data/settings.ts';
import type { Label } from '../../kit/label.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ZhuHunPop } from '../forge/ZhuHunPop.ts';
import type { BlackMarketPanel } from './BlackMarketPanel.ts';
import type { CloudTraderPanel } from './CloudTraderPanel.ts';
import type { SmeltPop } from './SmeltPop.ts';

const [RENOWN, FANGS] = [13, 3043];
function start() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(500);
  return { me, player, ...me.game };
}

test('the trader buys what is left of the chosen groups; buying by himself takes a card', () => {
  const { me, gd, net } = start();
  const page = me.open<ZhuHunPop>(UIType.casting, new UIData(undefined, 4)).page as never as CloudTraderPanel;
  expect(page.item_list.items.source.some((item) => item?.itemId === 3001)).toBe(false);
  me.tap(page.btn_set);
  me.tap('小瓶药品');
  me.wait(100);
  me.tap(page.btn_sure);
  const potions = page.item_list.items.source.findIndex((item) => item?.itemId === 3001);
  me.tap(page.item_list.row(potions) as never);
  const [gold, kept, fangs] = [gd.bag.allgold, gd.bag.getCount(3001), gd.bag.getCount(FANGS)];
  expect([fangs > 0, kept > 0]).toEqual([true, true]);
  me.tap(page.btn_go);
  me.wait(100);
  expect([gd.bag.getCount(FANGS), gd.bag.getCount(3001), gd.bag.allgold > gold]).toEqual([0, kept, true]);

  me.wait(10_000);
  me.tap(page.btn_auto);
  me.wait(100);
  expect([me.texts.includes('需要：霸主会员'), page.btn_auto.selected]).toEqual([true, false]);
  net.RoleModel.ins().keepSetting(SettingId.autoSale, true, null, -1, -1);
  me.wait(100);
  expect(gd.bag.autoRonglianBoo).toBe(false);
});

test('the trader gets an improved piece only by hand, after a question that names what is lost', () => {
  const { me, player, gd } = start();
  const helmet = equipmentId(1, 0, 4);
  const bag = new Bag(player);
  bag.items = bag.items.filter(({ itemId }) => itemId !== helmet);
  bag.give(helmet, 2);
  Object.assign(bag.items.find(({ itemId }) => itemId === helmet) ?? {}, { itemStarBean: { level: 2 } });
  bag.tell();
  const page = me.open<ZhuHunPop>(UIType.casting, new UIData(undefined, 4)).page as never as CloudTraderPanel;
  const offered = () => page.item_list.items.source.filter((item) => item?.itemId === helmet);
  expect(offered().map((item) => item?.selected)).toEqual([false, true]);
  me.tap(page.item_list.row(page.item_list.items.source.indexOf(offered()[0] ?? null)) as never);
  me.find('将一并失去：强星 2星');
  me.tap((me.game.zorlGame.baseLayer.alerts.children.at(-1) as AlertDialog).btn_agree);
  me.tap(page.btn_go);
  me.wait(100);
  expect(gd.bag.getCount(helmet)).toBe(0);
});

test('the black market sells for renown, by page and career', () => {
  const { me, player, gd } = start();
  const page = me.open<SmeltPop>(UIType.blackMarket).page as BlackMarketPanel;
  me.wait(100);
  expect([page.txt_page.text, page.txt_my.text, gd.angler.firstBlackHint]).toEqual(['1/30', '我的积分：3600', false]);
  me.tap(page.btn_left);
  expect(page.txt_page.text).toBe('1/30');
  const { dat } = page.itemList.items.source[0] as { dat: { itemId: number; price: number } };
  const had = gd.bag.getCount(dat.itemId);
  me.tap('兑 换');
  me.wait(100);
  expect([gd.bag.getCount(RENOWN), gd.bag.getCount(dat.itemId)]).toEqual([3600 - dat.price, had + 1]);
  expect((page.itemList.items.source[0] as { dat: { left: number } }).dat.left).toBe(0);

  page.txt_career.change.emit(4);
  me.wait(100);
  const careers = new Set(page.itemList.items.source.map((one) => me.game.cm.item[one.dat.itemId]?.[52]));
  expect(careers).toEqual(new Set([gd.player.career, gd.hero.career]));

  const price = () => (page.itemList.row(0) as never as { txt_price: Label }).txt_price.color;
  const payable = price();
  const bag = new Bag(player);
  bag.pay(RENOWN, gd.bag.getCount(RENOWN));
  bag.tell();
  me.wait(100);
  expect(price()).not.toBe(payable);
});

import { expect, test } from 'vitest';
import { Bag } from '../../../sandbox/bag/Bag.ts';
import { button, openActivity, type Row, row } from '../../../test/activities.ts';
import { Client, UIData } from '../../../test/client.ts';
import type { BatchDialog } from '../../alert/BatchDialog.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ActivityPop } from '../activity/ActivityPop.ts';
import type { ActivityExpRefining } from '../festival/ActivityExpRefining.ts';
import type { ActivityAnimalContract } from '../festival/announcements.ts';
import type { ActivityMoonCard } from './ActivityMoonCard.ts';
import type { ActivityPersonalTailor } from './ActivityPersonalTailor.ts';
import type { ActivitySMStore } from './ActivitySMStore.ts';
import type { ActivityTrolley } from './ActivityTrolley.ts';
import type { ActivityADiscountGift, ActivitySubsidyGift } from './bundles.ts';
import type { ActivityPreferenceGifts, ActivityTQGift } from './gifts.ts';
import type { ActivityDirectPurchase } from './purchases.ts';
import type { ActivityGratitude, ActivityLuxuryExchange } from './trades.ts';

test('a direct purchase is sold so many times; sold out it keeps its place until the page is opened again', () => {
  const { me, page, pay, cm } = openActivity<ActivityDirectPurchase>(2208);
  const idsOf = ({ list }: ActivityDirectPurchase) => list.items.source.map(({ id }) => id);
  const before = idsOf(page);
  pay(22081);
  expect([before[0], idsOf(page), button(page.list, 0)]).toEqual([22081, before, ['已售罄', false]]);
  me.game.uim.hide(UIType.activities);
  const { basePop } = me.open<ActivityPop>(UIType.activities, new UIData(undefined, cm.activitys[2208]?.group, 2208));
  expect(idsOf(basePop as ActivityDirectPurchase).at(-1)).toBe(22081);
});

test('a bundle is bought once, when enough was recharged', () => {
  const { page, count, tap } = openActivity<ActivityADiscountGift>(2210);
  const diamonds = count(2);
  tap(page.btn_go);
  expect([diamonds - count(2), page.btn_go.label, page.btn_go.enabled]).toEqual([128, '已领取', false]);
});

test('a card is bought, gives a reward a day and counts down', () => {
  const { me, player, page, tap, pay, count } = openActivity<ActivityMoonCard>(2212);
  expect([page.txt_weekTime.text, page.btn_week.label]).toEqual(['6元激活', '立即购买']);
  pay(2211);
  expect([page.btn_week.label, page.btn_moon.label]).toEqual(['领取奖励', '立即购买']);
  const pills = count(3031);
  tap(page.btn_week);
  expect([count(3031) - pills, page.btn_week.label, page.btn_week.enabled]).toEqual([1, '已领取', false]);
  expect(page.txt_weekTime.text).toContain('剩余时间：');
  const { cards } = player.role.parts.benefits as { cards: Record<number, { ends: number }> };
  Object.assign(cards[1] as object, { ends: player.game.now + 500 });
  me.wait(2000);
  expect([page.btn_week.label, page.btn_week.enabled]).toEqual(['立即购买', true]);
});

test('exchanges, thanks, contracts and refinings take what they ask for', () => {
  const exchange = openActivity<ActivityLuxuryExchange>(416012);
  const iron = exchange.count(3041);
  exchange.tap(row(exchange.page.list, 0).btn_get);
  // It asks how often.
  const dialog = exchange.me.game.uim.getUI(UIType.batchExchange) as BatchDialog;
  dialog.count.choose(2);
  exchange.tap(dialog.btn_sure);
  expect([iron - exchange.count(3041), row(exchange.page.list, 0).btn_get.label]).toEqual([40, '兑换 3/5']);

  const thanks = openActivity<ActivityGratitude>(2228, { param: '3041#10&3032#99' });
  // Its dot asks for what is given, not for what comes back.
  expect(thanks.gd.activity.checkGratitudeHint(2228)).toBe(true);
  thanks.tap(thanks.page.btn_go);
  expect(iron - thanks.count(3041)).toBe(10);

  const contract = openActivity<ActivityAnimalContract>(2231);
  contract.tap(row(contract.page.list, 0).btn_get);
  expect([contract.gd.activity.ContractLevel, row(contract.page.list, 1).btn_get.label]).toEqual([1, '缔 结']);

  const refining = openActivity<ActivityExpRefining>(2243);
  expect(refining.page.txt_no.text).toBe('剩余炼制次数：5次');
  for (let i = 0; i < 5; i++) refining.tap(refining.page.btn_lqjl);
  expect([refining.page.txt_no.text, refining.page.btn_lqjl.enabled]).toEqual(['今日炼制次数已用完', false]);
});

test('a pack is put together, paid and claimed, also the last one of its kind', () => {
  const { me, page, tap, pay, count, gd } = openActivity<ActivityPersonalTailor>(2321);
  type Pack = Row & { item_list: { row(at: number): unknown }; txt_limit: { text: string } };
  const pack = () => row<Pack>(page.list, 2);
  tap(pack().btn_get);
  expect(me.texts).toContain('请先挑选商品');
  for (const slot of [1, 2, 3]) {
    me.tap(pack().item_list.row(slot) as never);
    expect(page.selectGro.visible).toBe(true);
    if (slot === 1) {
      // Nothing was marked: nothing is chosen.
      tap(page.btn_sure);
      expect([page.selectGro.visible, gd.recharge.personalTailorInfo[2321]?.[3]]).toEqual([false, undefined]);
      me.tap(pack().item_list.row(slot) as never);
    }
    me.tap(page.itemlist.row(1) as never);
    me.tap(page.btn_sure);
    me.wait(200);
  }
  expect(pack().btn_get.label).toBe('立即购买');
  pay(23213);
  expect([pack().btn_get.label, pack().txt_limit.text]).toEqual(['领取礼包', '限购 1/1']);
  const boxes = count(3032);
  tap(pack().btn_get);
  expect([count(3032) - boxes, button(page.list, 2)]).toEqual([10, ['已购买', false]]);
  me.tap(pack().item_list.row(1) as never);
  expect(page.selectGro.visible).toBe(false);
});

test('a seller shows the next gift when one is sold out, and the last one as sold out', () => {
  const { page, tap, cm } = openActivity<ActivityPreferenceGifts>(2314);
  type Gift = { btn_buy: { visible: boolean }; img_sq: { visible: boolean } };
  const shown = () => page.list.items.source;
  expect(shown()).toEqual([9711, 9714, 9716, 9718]);
  tap(row<Gift>(page.list, 2).btn_buy);
  expect(shown()).toEqual([9711, 9714, 9717, 9718]);
  tap(row<Gift>(page.list, 3).btn_buy);
  expect([shown()[3], row<Gift>(page.list, 3).img_sq.visible, row<Gift>(page.list, 3).btn_buy.visible]).toEqual([9718, true, false]);
  expect(cm.store[9717]?.hide).toBe(1);
  tap(row<Gift>(page.list, 2).btn_buy);
  // Its last gift hides: what came before it is gone as well.
  expect(shown()).toEqual([9711, 9714, 9718]);
});

test('the privilege gift opens on the first level that is left; dots lead to what can be paid', () => {
  const { me, player, page, tap, count } = openActivity<ActivityTQGift>(2322);
  const dots = () =>
    [page.btn_before, page.btn_get, page.btn_after].map(({ children }) => children.some((one) => 'name' in one && one.name === 'hint'));
  expect([page.txt_price0.text, page.txt_off.text, page.btn_before.visible]).toEqual(['60', '超值300%', false]);
  tap(page.btn_get);
  expect([page.txt_price0.text, page.btn_before.visible, dots()]).toEqual(['120', true, [false, true, true]]);
  me.tap(page.btn_before);
  expect([page.txt_limit.text, page.btn_get.enabled, dots()]).toEqual(['剩余购买次数：0', false, [false, false, true]]);
  const bag = new Bag(player);
  bag.pay(2, count(2));
  bag.tell();
  me.wait(100);
  expect(dots()).toEqual([false, false, false]);
});

test('the mystery shop sells each thing once; new stock is free at first, then it costs', () => {
  const { me, page, tap, count, gd, net } = openActivity<ActivitySMStore>(2311);
  type Card = { txt_disc: { text: string }; img_ygm: { visible: boolean } };
  expect([page.btn_refresh.label, row<Card>(page.list_store, 1).txt_disc.text]).toEqual(['免费刷新', '7.5折']);
  net.StoreModel.ins().buy(page.list_store.items.source[4]?.id ?? 0, 1, 0);
  me.wait(200);
  expect(row<Card>(page.list_store, 4).img_ygm.visible).toBe(true);
  tap(page.btn_refresh);
  expect([page.btn_refresh.label, page.list_store.items.source.length]).toEqual(['立即刷新', 8]);
  expect(page.list_store.items.source.some(({ id }) => gd.store.storeInfoDic[id]?.buyState)).toBe(false);
  const diamonds = count(2);
  tap(page.btn_refresh);
  expect(diamonds - count(2)).toBe(50);
});

test('a full trolley costs less than its goods, and an empty one is not paid', () => {
  const { me, page, tap, count } = openActivity<ActivityTrolley>(2312);
  type Goods = { btn_buy: unknown };
  me.tap(page.btn_shopping);
  me.tap(page.btn_inte);
  expect(me.texts).toContain('购物车已清空，请加购后结算');
  me.tap(page.closeBtn);
  for (const at of [0, 0, 0, 2]) tap(row<Goods>(page.list, at).btn_buy);
  expect([page.txt_zj.text, page.txt_zkzj.text]).toEqual(['当前总价:480', '折扣总价:432']);
  me.tap(page.btn_shopping);
  const entry = () => page.shoplist.items.source.map(({ arr }) => arr.count);
  tap(row<{ btn_remove: unknown }>(page.shoplist, 1).btn_remove);
  expect(entry()).toEqual([3]);
  me.tap(page.closeBtn);
  tap(row<Goods>(page.list, 2).btn_buy);
  const [diamonds, pills] = [count(2), count(3031)];
  me.tap(page.btn_shopping);
  me.tap(page.btn_inte);
  expect(me.texts.some((text) => text.includes('9折') && text.includes('432'))).toBe(true);
  tap('确 定');
  expect([diamonds - count(2), count(3031) - pills, page.txt_zj.text]).toEqual([432, 3, '当前总价:0']);
});

test('a subsidised gift counts the recharges in yuan', () => {
  const { page, tap, count } = openActivity<ActivitySubsidyGift>(2323);
  expect([page.txt_num.text, page.txt_num1.text, page.nPrice.text]).toEqual(['648元', '1280元', '198灵符']);
  const diamonds = count(2);
  tap(page.btn_go);
  expect([diamonds - count(2), page.btn_go.label]).toEqual([198, '已领取']);
});

test('the gift for the smallest coin is bought once', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  me.open(UIType.oneYuanGift);
  me.tap('购 买');
  me.wait(300);
  me.find('已购买');
  expect(gd.activity.Yuan1First).toBe(false);
  me.open(UIType.superGifts, new UIData(undefined, 2411));
  me.find('活动内已充值');
});

import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ActivityPop } from '../activity/ActivityPop.ts';
import type { ActivityPersonalTailor } from './ActivityPersonalTailor.ts';
import type { ActivityReduceBurden } from './ActivityReduceBurden.ts';
import type { ActivitySMStore } from './ActivitySMStore.ts';
import type { ActivityTrolley } from './ActivityTrolley.ts';
import type { ActivityWeekenMaster } from './ActivityWeekenMaster.ts';
import type { ActivityPreferenceGifts, ActivityTQGift } from './gifts.ts';
import type { ActivityPayTouzi, ActivityTouZi } from './investments.ts';
import type { ActivityQufuGuanming, ActivityQufuGuanmingAlert, ActivityQufuGuanmingDialog } from './naming.ts';
import type { ActivitySubsidyGift } from './recharges.ts';
import type { ActivityFirstKill3, ActivityRecycle } from './trophies.ts';

type Target = Parameters<Client['tap']>[0];
function start<P>(id: number) {
  const me = new Client();
  me.capability.mobileUI = true;
  const player = me.enterVeteran();
  me.wait(500);
  const { cm, gd, net } = me.game;
  const group = cm.activitys[id]?.group ?? 0;
  net.ActivityModel.ins().send3(group);
  me.wait(200);
  const window = me.open<ActivityPop>(UIType.activities, new UIData(undefined, group, id));
  me.wait(200);
  /** Taps, and says yes when asked. */
  const tap = (target: unknown) => {
    me.tap(target as Target);
    me.wait(100);
    if (me.texts.includes('确 定')) me.tap('确 定');
    me.wait(300);
  };
  const pay = (recharge: number) => {
    net.PlatformModel.ins().send25(recharge, '');
    me.wait(300);
  };
  return { me, player, page: window.basePop as P, count: (itemId: number) => gd.bag.getCount(itemId, true), tap, pay, gd, cm, net };
}
type Row = { btn_get: { label: string; enabled: boolean; visible: boolean } };
const row = <T = Row>(list: { row(at: number): unknown }, at: number) => list.row(at) as T;
const button = (list: { row(at: number): unknown }, at: number) => {
  const { label, enabled } = row(list, at).btn_get;
  return [label, enabled];
};

test('a plan that was paid gives every day that was reached; claimed days go to the end', () => {
  const { page, tap, pay, count } = start<ActivityPayTouzi>(2341);
  expect([page.btn_1.label, page.txt_left.visible, button(page.list_1, 0)]).toEqual(['￥30元激活', true, ['领 取', false]]);
  pay(23411);
  expect([page.btn_1.label, page.btn_1.enabled, page.txt_left.visible]).toEqual(['已激活', false, false]);
  expect([0, 1, 2, 3].map((at) => button(page.list_1, at)[0])).toEqual(['领 奖', '领 奖', '领 奖', '领 取']);
  const iron = count(3041);
  tap(row(page.list_1, 1).btn_get);
  expect([count(3041) - iron, page.list_1.items.source.map(({ day }) => day)]).toEqual([20, [1, 3, 4, 5, 6, 7, 2]]);
});

test('an investment takes its diamonds once and pays back from the first day', () => {
  const { page, tap, count, gd } = start<ActivityTouZi>(2331);
  const diamonds = count(2);
  tap(page.btn_buy);
  expect([diamonds - count(2), page.btn_buy.label, page.btn_buy.enabled, page.txt_left.visible]).toEqual([500, '已投资', false, false]);
  expect([0, 1].map((day) => button(page.list, day)[1])).toEqual([true, false]);
  tap(row(page.list, 0).btn_get);
  expect([diamonds - count(2), gd.activity.checkFinshTouzi(2331, 23)]).toEqual([300, false]);
});

test('who has recharged most names the server, once, and everybody reads the name', () => {
  const { me, page, tap, gd } = start<ActivityQufuGuanming>(2301);
  expect([page.btn_gm.visible, page.txt_server.text]).toEqual([true, '本服务器冠名:暂无']);
  const ranking = me.open<ActivityQufuGuanmingAlert>(UIType.sponsorRanking);
  me.wait(100);
  const sums = ranking.list_arr.items.source.map(({ recharge }) => recharge);
  expect(sums).toEqual([...sums].sort((a, b) => b - a));
  const dialog = me.open<ActivityQufuGuanmingDialog>(UIType.sponsorship);
  me.wait(100);
  me.tap(dialog.btn_go);
  expect(me.texts).toContain('不能为空');
  dialog.txt_input.text = '<b>城';
  me.tap(dialog.btn_go);
  me.wait(100);
  expect(gd.activity.qufuGuanmingInfo?.statue).toBe(0);
  dialog.txt_input.text = '听雨城';
  me.tap(dialog.btn_go);
  me.wait(300);
  expect([me.game.uim.getUI(UIType.sponsorship), page.btn_gm.visible, page.txt_server.text]).toEqual([
    undefined,
    false,
    '本服务器冠名:听雨城',
  ]);
  me.game.uim.hide(UIType.sponsorRanking);
  tap(page.btn_go);
  expect([page.btn_go.enabled, gd.activity.qufuGuanmingInfo?.isReward]).toEqual([false, true]);
});

test('a naming whose days are over tells no recharges', () => {
  const { me, page, cm } = start<ActivityQufuGuanming>(2301);
  expect([page.txt_over.text.startsWith('活动截止时间：'), page.txt_day.visible]).toEqual([true, true]);
  Object.assign(cm.activitys[2301] as object, { param: '2301#100#1000#29' });
  me.open<ActivityPop>(UIType.activities, new UIData(undefined, 1, 2301)).changeTab(2301);
  me.wait(100);
  const [shown] = me.texts.filter((text) => text.startsWith('活动截止') || text === '活动已截止');
  expect([shown, me.texts.some((text) => text.startsWith('累计充值：'))]).toEqual(['活动已截止', false]);
});

test('a pack is put together, paid and claimed, also the last one of its kind', () => {
  const { me, page, tap, pay, count, gd } = start<ActivityPersonalTailor>(2321);
  type Pack = Row & { item_list: { row(at: number): unknown }; txt_limit: { text: string } };
  const pack = () => row<Pack>(page.list, 2);
  tap(pack().btn_get);
  expect(me.texts).toContain('请先挑选商品');
  for (const slot of [1, 2, 3]) {
    me.tap(pack().item_list.row(slot) as Target);
    expect(page.selectGro.visible).toBe(true);
    if (slot === 1) {
      // Nothing was marked: nothing is chosen.
      tap(page.btn_sure);
      expect([page.selectGro.visible, gd.recharge.personalTailorInfo[2321]?.[3]]).toEqual([false, undefined]);
      me.tap(pack().item_list.row(slot) as Target);
    }
    me.tap(page.itemlist.row(1) as Target);
    me.tap(page.btn_sure);
    me.wait(200);
  }
  expect(pack().btn_get.label).toBe('立即购买');
  pay(23213);
  expect([pack().btn_get.label, pack().txt_limit.text]).toEqual(['领取礼包', '限购 1/1']);
  const boxes = count(3032);
  tap(pack().btn_get);
  expect([count(3032) - boxes, button(page.list, 2)]).toEqual([10, ['已购买', false]]);
  me.tap(pack().item_list.row(1) as Target);
  expect(page.selectGro.visible).toBe(false);
});

test('a seller shows the next gift when one is sold out, and the last one as sold out', () => {
  const { page, tap, cm } = start<ActivityPreferenceGifts>(2314);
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

test('the privilege gift opens on the first level that is left', () => {
  const { me, page, tap } = start<ActivityTQGift>(2322);
  expect([page.txt_price0.text, page.txt_off.text, page.btn_before.visible]).toEqual(['60', '+300%', false]);
  tap(page.btn_get);
  expect([page.txt_price0.text, page.btn_before.visible]).toEqual(['120', true]);
  me.tap(page.btn_before);
  expect([page.txt_limit.text, page.btn_get.enabled]).toEqual(['剩余购买次数：0', false]);
});

test('the mystery shop sells each thing once; new stock is free at first, then it costs', () => {
  const { me, page, tap, count, gd, net } = start<ActivitySMStore>(2311);
  type Card = { txt_disc: { text: string }; img_ygm: { visible: boolean } };
  expect([page.btn_refresh.label, row<Card>(page.list_store, 1).txt_disc.text]).toEqual(['免费刷新', '7.5折']);
  net.StoreModel.ins().send1(page.list_store.items.source[4]?.id ?? 0, 1, 0);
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
  const { me, page, tap, count } = start<ActivityTrolley>(2312);
  type Goods = { btn_buy: unknown };
  me.tap(page.btn_shopping);
  me.tap(page.btn_inte);
  expect(me.texts).toContain('购物车已清空，请加购后结算');
  me.tap(page.closeBtn);
  for (const at of [0, 0, 0, 2]) tap(row<Goods>(page.list, at).btn_buy);
  expect([page.txt_zj.text, page.txt_zkzj.text]).toEqual(['当前总价:480', '折扣总价:432']);
  const [diamonds, pills] = [count(2), count(3031)];
  me.tap(page.btn_shopping);
  me.tap(page.btn_inte);
  expect(me.texts.some((text) => text.includes('9折') && text.includes('432'))).toBe(true);
  tap('确 定');
  expect([diamonds - count(2), count(3031) - pills, page.txt_zj.text]).toEqual([432, 3, '当前总价:0']);
});

test('a subsidised gift counts the recharges in yuan', () => {
  const { page, tap, count } = start<ActivitySubsidyGift>(2323);
  expect([page.txt_num.text, page.txt_num1.text, page.nPrice.text]).toEqual(['648元', '1280元', '198灵符']);
  const diamonds = count(2);
  tap(page.btn_go);
  expect([diamonds - count(2), page.btn_go.label]).toEqual([198, '已领取']);
});

test('a lighter burden gives the rewards of a tier once a day', () => {
  const { me, page, count } = start<ActivityReduceBurden>(2313);
  expect(page.list.items.source.map(({ row: tier }) => tier.id)).toEqual([103, 203, 302, 1602]);
  const iron = count(3041);
  me.tap(row(page.list, 0).btn_get as never);
  me.wait(300);
  expect([count(3041) - iron, button(page.list, 0), !!me.game.uim.getUI(UIType.rewards)]).toEqual([40, ['已领取', false], true]);
});

test('first kills: those of which more is left come first; whoever makes one is paid once', () => {
  const { me, player, page, count } = start<ActivityFirstKill3>(2302);
  const order = () => page.bossList.items.source.map(({ cfg }) => cfg.id);
  expect([order(), page.bossList.items.source.at(-1)?.info.playerName]).toEqual([[2, 3, 4, 5, 6, 1], '剑吹雪']);
  const person = player.game.world.person(player);
  const leader = person.scene.monsters.find(({ beast }) => beast.leads);
  const infoOf = () => page.bossList.items.source.find(({ cfg }) => cfg.target === leader?.beast.look.id);
  const [before, diamonds] = [infoOf(), count(2)];
  const reward = Number(before?.cfg.showReward.split('#')[1]);
  for (let i = 0; i < 2; i++) {
    leader?.lose(leader.life.hp, person);
    leader?.fell(person);
    me.wait(300);
    expect([infoOf()?.info.num, count(2) - diamonds]).toEqual([Number(before?.info.num) - 1, reward]);
  }
});

test('pieces from the bag are bought back', () => {
  const { me, page, count, tap, cm } = start<ActivityRecycle>(419);
  const piece = Number(cm.activitygoals[419]?.[0]?.cost?.split('#')[0]);
  const had = count(piece);
  expect([had > 0, button(page.bossList, 0)]).toEqual([true, ['回 收', true]]);
  tap(row(page.bossList, 0).btn_get);
  me.wait(100);
  expect([had - count(piece), page.bossList.items.source.at(-1)?.config.id]).toEqual([1, 1]);
});

test('hunts make a master', () => {
  const { me, page, tap, count, net } = start<ActivityWeekenMaster>(2315);
  expect([page.txt_count.text, page.btn_go.label]).toEqual(['寻宝次数：24/30', '前往寻宝']);
  const hunt = Object.values(me.game.cm.activitys).find((one) => one?.showType === 666);
  net.ActivityModel.ins().send178(hunt?.id ?? 0, 1, 10);
  me.wait(300);
  expect([page.txt_count.text, page.btn_go.label]).toEqual(['寻宝次数：30/30', '领取奖励']);
  const boxes = count(3032);
  tap(page.btn_go);
  expect([count(3032) - boxes, page.btn_go.label]).toEqual([5, '已领取']);
});

import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ActivityPop } from '../activity/ActivityPop.ts';
import type { ActivityAllSerHelp } from './ActivityAllSerHelp.ts';
import type { ActivityExpRefining } from './ActivityExpRefining.ts';
import type { ActivityGoldEgg } from './ActivityGoldEgg.ts';
import type { ActivityMidAutumn } from './ActivityMidAutumn.ts';
import type { ActivityMoonCard } from './ActivityMoonCard.ts';
import type { ActivityAnimalContract } from './announcements.ts';
import type { ActivityADiscountGift } from './bundles.ts';
import type { ActivityEveryDayGift, ActivityEveryDayGiftNew } from './daily.ts';
import type { ActivityDial } from './dials.ts';
import type { ActivityGradePunching } from './gradeRace.ts';
import type { ActivityLoginAwardNew } from './loginAwards.ts';
import type { ActivityDirectPurchase } from './purchases.ts';
import type { ActivityChargeDouble, Activitycharge3to4, ActivityOneChargeAward } from './recharges.ts';
import type { ActivityGratitude, ActivityLuxuryExchange } from './trades.ts';

function start<P>(id: number) {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(500);
  const { cm, gd, net } = me.game;
  const group = cm.activitys[id]?.group ?? 0;
  net.ActivityModel.ins().send3(group);
  me.wait(200);
  const window = me.open<ActivityPop>(UIType.activities, new UIData(undefined, group, id));
  me.wait(200);
  const count = (itemId: number) => gd.bag.getCount(itemId, true);
  /** Taps, and says yes when asked. */
  const tap = (...[target]: Parameters<Client['tap']>) => {
    me.tap(target);
    me.wait(100);
    if (me.texts.includes('确 定')) me.tap('确 定');
    me.wait(800);
  };
  const pay = (recharge: number) => {
    net.PlatformModel.ins().send25(recharge, '');
    me.wait(300);
  };
  return { me, window, page: window.basePop as P, count, tap, pay, gd, cm, net };
}
const row = <T>(list: { row(at: number): unknown }, at: number) => list.row(at) as T;
type WithButton = { btn_get: Parameters<Client['tap']>[0] & { label: string; visible: boolean; enabled: boolean } };

test('an egg is paid in the way that the player can, shows what lay in it, and the next one costs more', () => {
  const { page, count, tap, gd } = start<ActivityGoldEgg>(2221);
  const iron = count(3041);
  tap(page.list_eggItem.row(2) as never);
  const [prize] = Object.values(gd.activity.goldEggInfor[2221] ?? {});
  expect([Object.keys(gd.activity.goldEggInfor[2221] ?? {}), page.txt_need.text]).toEqual([['3'], '：4个']);
  expect(iron - count(3041)).toBe(prize === 2 ? 2 - 30 : 2);
  expect(page.list_item.items.source.map((cell) => cell?.taken).indexOf(true)).toBe(Number(prize) - 1);
  tap(page.list_eggItem.row(2) as never);
  expect(page.txt_need.text).toBe('：4个');
});

test('the first draw of the dial is free, the next one asks; the arrow stops before the prize is shown', () => {
  const { me, page, gd } = start<ActivityDial>(2222);
  me.tap(page.btn_goTo);
  me.wait(500);
  expect([page.wheel.turning, gd.activity.dialData[2222]?.wheelNum, me.texts.includes('获得奖励')]).toEqual([true, 2, false]);
  me.wait(3000);
  expect([page.wheel.turning, page.txt_hasget.text]).toEqual([false, String(gd.activity.xydialReward[2222]?.count)]);
  expect(page.txt_leftTime.text).toContain('消耗：10灵符');
});

test('single recharges are listed claimable, open, used up; a payment makes one claimable', () => {
  const { page, tap, pay } = start<ActivityOneChargeAward>(2202);
  const order = () => page.list.items.source.map(({ id }) => id);
  expect([order()[0], order().at(-1)]).toEqual([1, 3]);
  tap(row<WithButton>(page.list, 0).btn_get);
  expect(row<WithButton>(page.list, 0).btn_get.label).toBe('立即充值');
  pay(4);
  expect([order()[0], row<WithButton>(page.list, 0).btn_get.label]).toEqual([4, '立即领取']);
});

test('activities that share a tab: in the order of their numbers, each with its goals', () => {
  const { page, me, tap, count } = start<Activitycharge3to4>(2203);
  expect([page.btn_0, page.btn_1, page.btn_2, page.btn_3].map(({ label, visible }) => visible && label)).toEqual([
    '初级累充',
    '中级累充',
    '高级累充',
    false,
  ]);
  const before = count(3005);
  tap(page.btn_get);
  expect(count(3005) - before).toBe(10);
  me.tap('高级累充');
  expect([page.list.items.source.length, page.btn_get.label]).toEqual([2, '前往充值']);
});

test('each recharge is doubled once', () => {
  const { page, count, tap } = start<ActivityChargeDouble>(2206);
  const diamonds = count(2);
  for (let i = 0; i < 3; i++) tap(page.btn_get);
  expect([count(2) - diamonds, page.txt_charge.text, page.txt_charge0.text]).toEqual([120, '3/5', '3']);
});

test('gifts of the day are claimed by what was recharged today', () => {
  const { page, tap, pay, gd } = start<ActivityEveryDayGiftNew>(2201);
  expect(page.txt_recharge.text).toBe('今日累充：30');
  tap('立即领取');
  expect([gd.recharge.dayPayRewards[1]?.state, page.txt_day.text]).toEqual([2, '3天']);
  pay(3);
  expect([gd.recharge.dayPayRewards[4]?.state, page.txt_recharge.text]).toEqual([1, '今日累充：98']);
});

test('a direct purchase is sold so many times', () => {
  const { page, pay } = start<ActivityDirectPurchase>(2208);
  pay(22081);
  const last = row<WithButton>(page.list, 3);
  expect([page.list.items.source.at(-1)?.id, last.btn_get.label, last.btn_get.enabled]).toEqual([22081, '已售罄', false]);
});

test('a bundle is bought once, when enough was recharged', () => {
  const { page, count, tap } = start<ActivityADiscountGift>(2210);
  const diamonds = count(2);
  tap(page.btn_go);
  expect([diamonds - count(2), page.btn_go.label, page.btn_go.enabled]).toEqual([128, '已领取', false]);
});

test('a card is bought, gives a reward a day and counts down', () => {
  const { page, tap, pay, count } = start<ActivityMoonCard>(2212);
  expect([page.txt_weekTime.text, page.btn_week.label]).toEqual(['6元激活', '立即购买']);
  pay(2211);
  expect([page.btn_week.label, page.btn_moon.label]).toEqual(['领取奖励', '立即购买']);
  const pills = count(3031);
  tap(page.btn_week);
  expect([count(3031) - pills, page.btn_week.label, page.btn_week.enabled]).toEqual([1, '已领取', false]);
  expect(page.txt_weekTime.text).toContain('剩余时间：');
});

test('a gift helps the whole server towards the next milestone', () => {
  const { page, tap, gd } = start<ActivityAllSerHelp>(2224);
  tap(page.milestones.row(0) as never);
  const states = () => gd.activity.allSerHelpInfo?.rewards.map((one) => one?.rewardState);
  expect(states()).toEqual([2, 1]);
  for (let i = 0; i < 2; i++) tap(row<WithButton>(page.list, 3).btn_get);
  expect([states(), page.txt_own.text, row<WithButton>(page.list, 3).btn_get.label]).toEqual([[2, 1, 1], '个人贡献：800', '已售罄']);
});

test('exchanges, thanks, contracts and refinings take what they ask for', () => {
  const exchange = start<ActivityLuxuryExchange>(2227);
  const iron = exchange.count(3041);
  exchange.tap(row<WithButton>(exchange.page.list, 0).btn_get);
  expect([iron - exchange.count(3041), row<WithButton>(exchange.page.list, 0).btn_get.label]).toEqual([20, '兑换 4/5']);

  const thanks = start<ActivityGratitude>(2228);
  thanks.tap(thanks.page.btn_go);
  expect(iron - thanks.count(3041)).toBe(10);

  const contract = start<ActivityAnimalContract>(2231);
  contract.tap(row<WithButton>(contract.page.list, 0).btn_get);
  expect([contract.gd.activity.ContractLevel, row<WithButton>(contract.page.list, 1).btn_get.label]).toEqual([1, '缔 结']);

  const refining = start<ActivityExpRefining>(2243);
  expect(refining.page.txt_no.text).toBe('剩余炼制次数：5次');
  for (let i = 0; i < 5; i++) refining.tap(refining.page.btn_lqjl);
  expect([refining.page.txt_no.text, refining.page.btn_lqjl.enabled]).toEqual(['今日炼制次数已用完', false]);
});

test('days of logging in are turned over between the first and the last', () => {
  const { me, page, tap, count } = start<ActivityLoginAwardNew>(2245);
  const diamonds = count(2);
  tap(page.btn_getnew);
  expect([diamonds - count(2), page.btn_getnew.label, page.btn_before.visible]).toEqual([60, '已领取', false]);
  for (let i = 0; i < 3; i++) me.tap(page.btn_next);
  expect([page.NowShowDay, page.btn_next.visible, page.btn_before.visible]).toEqual([3, false, true]);
});

test('tasks give points, and points open boxes', () => {
  const { page, tap, gd, count } = start<ActivityMidAutumn>(2229);
  tap(row<WithButton>(page.list_item, 0).btn_get);
  expect([page.txt_val.text, page.img_progress.value]).toEqual(['50', 0.25]);
  const pills = count(3031);
  tap(page.list_reward.row(0) as never);
  expect([count(3031) - pills, gd.activity.getMidautumnInfo(2229, 4, 50)?.rewardState]).toEqual([1, 2]);
});

test('a daily gift gives way to a newer one; what was bought earns tokens', () => {
  const { window, page, tap, pay, gd } = start<ActivityEveryDayGift>(2213);
  pay(22131);
  expect([page.txt_count.text, gd.activity.checkSurGIftHint(2213, false)]).toEqual(['累计购买：1份', true]);
  tap(row<WithButton>(page.rewardList, 0).btn_get);
  expect(gd.activity.checkSurGIftHint(2213, false)).toBe(false);
  gd.activity.sendNotif('dailyTokens', 2213);
  expect(window.actId).toBe(2213);
  gd.activity.sendNotif('dailyTokens', 2214);
  expect(window.actId).toBe(2214);
});

test.each([
  [9, '阵法等阶：', '提升阵法'],
  [29, '消耗灵符：3.2万', '前往消费'],
  [42, '战力：', '提升战力'],
  [117, '玉佩等级：0', '前往提升'],
  [122, '军衔等级：', '提升军衔'],
  [267, '神兵总战力：0', '提升神兵'],
  [431, '切割等阶：', '提升切割'],
  [432, '精炼总等级：', '提升精炼'],
  [434, '幻兽等级：0阶0星', '提升幻兽'],
  [435, '等级：2转', '提升等级'],
  [436, '守护总等级：', '提升守护'],
  [438, '套装总战力：0', '提升套装'],
])('a race of type %i tells the value that counts', (activityType, value, button) => {
  const { page, cm, gd } = start<ActivityGradePunching>(2241);
  Object.assign(cm.activitys[2241] as object, { activityType });
  gd.activity.updateCostYuanbao({ activityId: 2241, num: 32_000 });
  expect(page.txt_level.text.slice(0, value.length)).toBe(value);
  expect(page.btn_lvup.label).toBe(button);
});

import { expect, test } from 'vitest';
import { button, openActivity, row } from '../../../test/activities.ts';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ActivityLimitSur } from './ActivityLimitSur.ts';
import type { ActivityEveryDayGift, ActivityEveryDayGiftNew } from './daily.ts';
import type { ActivityPayTouzi, ActivityTouZi } from './investments.ts';
import type { ActivityChargeDouble, Activitycharge3to4, ActivityOneChargeAward } from './rewards.ts';
import { goalsListed } from './superGiftGoals.ts';

test.each([
  ['the threshold is not claimed', { 500: 1, 600: 0, 700: 0, 800: 0, 900: 0 }, [100, 500]],
  ['it is claimed', { 500: 2, 600: 0, 700: 0, 800: 0, 900: 0 }, [100, 500, 600, 700]],
  ['claimed ones stay, and count for nothing', { 500: 2, 600: 2, 700: 0, 800: 0, 900: 0 }, [100, 500, 600, 700, 800]],
  ['nothing is known yet', {}, [100, 500]],
])('goals of the super gift while %s', (_, states: Record<number, number>, listed) => {
  const goals = [100, 500, 600, 700, 800, 900].map((goal) => ({ config: { goal }, state: states[goal] }));
  expect(goalsListed(goals, 500).map(({ config }) => config.goal)).toEqual(listed);
});

test('the rush goes from goal to goal as rewards are taken', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const window = me.open<ActivityLimitSur>(UIType.limitedGifts);
  const seen = () => [window.txt_goal.text, window.btn_get.visible];
  expect(seen()).toEqual(['xr', true]);
  me.tap(window.btn_get);
  me.wait(100);
  expect(seen()).toEqual(['x30y', true]);
  me.tap(window.btn_get);
  me.wait(100);
  me.tap(window.btn_get);
  me.wait(100);
  // So much was not recharged yet.
  expect(seen()).toEqual(['x1500y', false]);
  expect(me.texts.join()).toContain('当前充值：1280/1500');
});

test('single recharges are listed claimable, open, used up; a payment makes one claimable', () => {
  const { page, tap, pay } = openActivity<ActivityOneChargeAward>(2202);
  const order = () => page.list.items.source.map(({ id }) => id);
  expect([order()[0], order().at(-1)]).toEqual([1, 3]);
  tap(row(page.list, 0).btn_get);
  expect(row(page.list, 0).btn_get.label).toBe('立即充值');
  pay(4);
  expect([order()[0], row(page.list, 0).btn_get.label]).toEqual([4, '立即领取']);
});

test('activities that share a tab: in the order of their numbers, each with its goals', () => {
  const { page, me, tap, count } = openActivity<Activitycharge3to4>(2203);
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
  const { page, count, tap } = openActivity<ActivityChargeDouble>(2206);
  const diamonds = count(2);
  for (let i = 0; i < 3; i++) tap(page.btn_get);
  expect([count(2) - diamonds, page.txt_charge.text, page.txt_charge0.text]).toEqual([120, '3/5', '3']);
});

test('gifts of the day are claimed by what was recharged today', () => {
  const { page, tap, pay, gd } = openActivity<ActivityEveryDayGiftNew>(2201);
  expect(page.txt_recharge.text).toBe('今日累充：30');
  tap('立即领取');
  expect([gd.recharge.dayPayRewards[1]?.state, page.txt_day.text]).toEqual([2, '3天']);
  pay(3);
  expect([gd.recharge.dayPayRewards[4]?.state, page.txt_recharge.text]).toEqual([1, '今日累充：98']);
});

test('a daily gift gives way to a newer one; what was bought earns tokens', () => {
  const { window, page, tap, pay, gd } = openActivity<ActivityEveryDayGift>(2213);
  pay(22131);
  expect([page.txt_count.text, gd.activity.checkSurGIftHint(2213, false)]).toEqual(['累计购买：1份', true]);
  tap(row(page.rewardList, 0).btn_get);
  expect(gd.activity.checkSurGIftHint(2213, false)).toBe(false);
  gd.activity.sendNotif('dailyTokens', 2213);
  expect(window.actId).toBe(2213);
  gd.activity.sendNotif('dailyTokens', 2214);
  expect(window.actId).toBe(2214);
});

test('a plan that was paid gives every day that was reached; claimed days go to the end', () => {
  const { page, tap, pay, count } = openActivity<ActivityPayTouzi>(2341);
  expect([page.btn_1.label, page.txt_left.visible, button(page.list_1, 0)]).toEqual(['￥30元激活', true, ['领 取', false]]);
  pay(23411);
  expect([page.btn_1.label, page.btn_1.enabled, page.txt_left.visible]).toEqual(['已激活', false, false]);
  expect([0, 1, 2, 3].map((at) => button(page.list_1, at)[0])).toEqual(['领 奖', '领 奖', '领 奖', '领 取']);
  const iron = count(3041);
  tap(row(page.list_1, 1).btn_get);
  expect([count(3041) - iron, page.list_1.items.source.map(({ day }) => day)]).toEqual([20, [1, 3, 4, 5, 6, 7, 2]]);
});

test('an investment takes its diamonds once and pays back from the first day', () => {
  const { page, tap, count, gd } = openActivity<ActivityTouZi>(2331);
  const diamonds = count(2);
  tap(page.btn_buy);
  expect([diamonds - count(2), page.btn_buy.label, page.btn_buy.enabled, page.txt_left.visible]).toEqual([500, '已投资', false, false]);
  expect([0, 1].map((day) => button(page.list, day)[1])).toEqual([true, false]);
  tap(row(page.list, 0).btn_get);
  expect([diamonds - count(2), gd.activity.checkFinshTouzi(2331, 23)]).toEqual([300, false]);
});

test('a gift shows all that it holds, and the days have a tab of their own', () => {
  const { me, page } = openActivity<ActivityEveryDayGiftNew>(2201);
  expect(row<{ list_reward: { items: { length: number } } }>(page.giftList, 2).list_reward.items.length).toBe(3);
  me.tap('累计天数');
  me.wait(50);
  expect([page.grp_today.visible, me.texts.includes('累计充值天数')]).toEqual([false, true]);
});

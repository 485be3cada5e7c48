import { expect, test } from 'vitest';
import { Client } from '../../../../test/client.ts';
import type { ActivityRow } from '../../../tables/activities.ts';
import { UIType } from '../../../ui/uiTypes.ts';
import type { ActiveButton } from './ActiveButton.ts';
import type { ActiveButtonsUICtrl } from './ActiveButtonsUICtrl.ts';
import type { OfferBubble } from './OfferBubble.ts';

const GROUP_BUTTON = 1;
const TASK_BUTTON = 20;
const hinted = (button?: ActiveButton): boolean => !!button?.hinted;

function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  const bar = me.open<ActiveButtonsUICtrl>(UIType.activityButtons);
  me.game.gd.activity.checkReqActivityData();
  me.wait(1500);
  return { me, bar, ...me.game };
}

test('a button leads to its activities, and goes with the last of them', () => {
  const { me, bar, cm, gd, uim } = start();
  const button = bar._btnsDic.get(GROUP_BUTTON);
  expect(hinted(button)).toBe(true);
  me.tap(button?.children[0] as never);
  me.wait(100);
  expect(uim.getUI(UIType.activities)).toBeDefined();
  uim.hide(UIType.activities);
  const rows = cm.activitys as Record<number, ActivityRow>;
  for (const row of Object.values(rows)) if (row.group === 1) rows[row.id] = { ...row, startTime: 999 };
  gd.angler.sendNotif('dots');
  expect(bar._btnsDic.has(GROUP_BUTTON)).toBe(false);
});

test('the button of the task with an end goes with it', () => {
  const { me, bar, gd } = start();
  const isThere = () => bar._btnsDic.has(TASK_BUTTON);
  const task = gd.activity.timelimits[29];
  if (!task) throw new Error('the task has not begun');
  expect(isThere()).toBe(true);
  gd.activity.updateTimeLimitTask({ ...task, time: Math.ceil(me.server?.now ?? 0) / 1000 + 3 });
  me.wait(6000);
  expect(isThere()).toBe(false);
});

test('the weapon of a stage calls once all its goals are claimed, until it is taken', () => {
  const { me, bar, net, cm } = start();
  const callsAfter = (stage: number) => {
    for (const { type, goal } of cm.activitygoals[29] ?? []) if (type === stage) net.ActivityModel.ins().claim(29, type, goal, 1);
    me.wait(3000);
    return hinted(bar._btnsDic.get(TASK_BUTTON));
  };
  for (const stage of [13, 14]) {
    expect(callsAfter(stage)).toBe(true);
    me.open(UIType.timedTasks);
    me.tap('领取神兵');
    me.wait(100);
  }
  // The last stage asks for more than she has.
  expect(callsAfter(15)).toBe(false);
});

test('a name that is wider than its picture takes taps to its ends', () => {
  const { me, bar, uim } = start();
  const button = [...bar._btnsDic.values()].find(({ text, parent }) => parent === bar.line && text === 'BOSS挑战');
  if (!button) throw new Error('no such button');
  const { width, height } = button;
  const { x, y } = button.toGlobal({ x: width + 3, y: height + 8 });
  for (const type of ['pointerdown', 'pointerup']) me.pointer(type, x, y - 20);
  expect(uim.getUI(UIType.bosses)).toBeUndefined();
  for (const type of ['pointerdown', 'pointerup']) me.pointer(type, x, y);
  expect(uim.getUI(UIType.bosses)).toBeDefined();
});

test('rising levels refresh the bar once, a second after the last of them', () => {
  const { me, bar, gd } = start();
  let drawn = 0;
  const { updateBtn } = bar;
  bar.updateBtn = (id) => {
    drawn++;
    updateBtn.call(bar, id);
  };
  for (let level = 0; level < 3; level++) {
    gd.player.sendNotif('level');
    me.wait(400);
  }
  expect(drawn).toBe(0);
  me.wait(700);
  expect(drawn).toBe(1);
});

test('folded away in an instance, as it was before afterwards', () => {
  const { bar, gd } = start();
  const all = () => bar._btnsDic.size + bar.offers.buttons.length;
  gd.player.sendNotif('buttonsFold', false);
  expect([bar.line.btn_more.text, gd.boss.actBtnState]).toEqual([`活动 ${all()}`, false]);
  gd.player.sendNotif('buttonsFold', true);
  expect(bar.line.btn_more.text).toBe(`活动 ${all() - 5}`);
});

test('the offer of the first hour introduces itself once, and goes by itself', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enter();
  const { gd, uim } = me.game;
  gd.player.level = 10;
  const bar = me.open<ActiveButtonsUICtrl>(UIType.activityButtons);
  const bubble = () => bar.children.find((part): part is OfferBubble => 'txt_time' in part);
  me.wait(3000);
  expect(bubble()?.txt_time.text).toMatch(/^00:59:/);
  // The time stands in one place: in the bubble, then on one of the two buttons.
  const times = () => me.texts.filter((text) => /^00:59:/.test(text)).length;
  expect(times()).toBe(1);
  me.wait(15_000);
  expect(times()).toBe(1);
  gd.recharge.sendNotif('firstChargeBubble');
  me.wait(100);
  expect(bubble()).toBeUndefined();
  me.tap(bar._btnsDic.get(1025) as ActiveButton);
  expect(uim.getUI(UIType.firstPurchase)).toBeDefined();
});

test('when all of the first days’ rush is claimed its gift follows, and shines', () => {
  const { me, bar, gd, cm } = start();
  const { btn_xsjx, btn_czhl } = bar.offers;
  expect([btn_xsjx.visible, btn_czhl.visible]).toEqual([true, false]);
  for (const { goal, type } of cm.activitygoals[550] ?? [])
    Object.assign(gd.activity.getActivityBean(550, goal, type) ?? {}, { rewardState: 2 });
  gd.activity.sendNotif('activityGoal');
  me.wait(100);
  expect([btn_xsjx.visible, btn_czhl.visible, !!btn_czhl.parent]).toEqual([false, true, true]);
  expect(btn_czhl.children.some((part) => (part as { source?: string }).source === 'superGiftEff')).toBe(true);
});

test('the daily reward of a card announces itself once, and leads there', () => {
  const { me, bar, gd, uim } = start();
  const card = { type: 1, cardId: 1, expiredTime: 2e9, isDailyReward: 0 };
  const told = () => me.texts.filter((text) => text.includes('每日奖励待领取')).length;
  // Others have their turn first.
  for (const news of [UIType.news, UIType.stageAlert]) {
    uim.hide(news);
    me.wait(50);
  }
  gd.activity.setMonthCardInfo({ cardInfoList: [card] } as never);
  me.wait(100);
  expect(told()).toBe(1);
  gd.activity.setMonthCardInfo({ cardInfoList: [{ ...card, isDailyReward: 1 }] } as never);
  expect(told()).toBe(0);
  gd.activity.setMonthCardInfo({ cardInfoList: [card] } as never);
  bar.updateBtn();
  me.wait(100);
  expect(told()).toBe(0);
});

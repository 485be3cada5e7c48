import { expect, test } from 'vitest';
import { Client } from '../../../../test/client.ts';
import type { ActivityRow } from '../../../tables/activities.ts';
import { UIType } from '../../../ui/uiTypes.ts';
import type { ActiveButton } from './ActiveButton.ts';
import type { ActiveButtonsUICtrl } from './ActiveButtonsUICtrl.ts';

const GROUP_BUTTON = 1;
const hinted = (button?: ActiveButton): boolean =>
  !!button?.children[0]?.children.some((mark) => (mark as { source?: string }).source === 'hint');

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
  gd.player.sendNotif('buttonsFold', false);
  expect([bar.btnGro0.visible, gd.boss.actBtnState]).toEqual([false, false]);
  gd.player.sendNotif('buttonsFold', true);
  expect(bar.btnGro0.visible).toBe(true);
});

test('the offer of the first hour stands beside its button until it is looked at', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enter();
  const bar = me.open<ActiveButtonsUICtrl>(UIType.activityButtons);
  me.wait(3000);
  const { gd, uim } = me.game;
  const bubbles = () => bar._btnsDic.get(17)?.children.filter((part) => (part as { name?: string }).name === 'fc') ?? [];
  gd.recharge.sendNotif('firstChargeBubble');
  expect(bubbles()).toHaveLength(1);
  expect(me.texts.some((text) => text.startsWith('00:59:'))).toBe(true);
  me.tap(bubbles()[0]?.children[0] as never);
  expect([bubbles().length, !!uim.getUI(UIType.firstPurchase)]).toEqual([0, true]);
  bar.updateBtn();
  expect(bubbles()).toHaveLength(0);
});

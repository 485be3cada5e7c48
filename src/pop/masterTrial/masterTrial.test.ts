import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { GoalRow } from '../activity/GoalRow.ts';
import type { ActivityMasterTrialPop } from './ActivityMasterTrialPop.ts';

test('days open one by one; what is claimed counts for the whole; a shop takes the goals’ place', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const window = me.open<ActivityMasterTrialPop>(UIType.masterTrial);
  me.wait(100);
  expect(window.list_day.items.source.map((one) => one?.suo)).toEqual([false, true, true, true, true, true, true]);
  me.tap('第二天');
  expect(me.texts).toContain('不满足解锁条件');
  for (let i = 0; i < 3; i++) {
    const { btn_get } = window.list_goal.row(i) as GoalRow;
    if (btn_get.label === '领 取') me.tap(btn_get);
    me.wait(100);
  }
  expect(window.img_bar.visible).toBe(true);
  me.tap(window.btn_gift);
  me.wait(100);
  expect([window.scro.visible, window.list_shop.items.length]).toEqual([false, 3]);
  me.tap('第一天');
  expect([window.scro.visible, window.shops.selectedValue]).toEqual([true, 0]);
});

import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ActivityLimitSur } from './ActivityLimitSur.ts';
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

import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ActivityPop } from '../activity/ActivityPop.ts';
import type { ActivityDragonBallAct } from './ActivityDragonBallAct.ts';
import { fillBalls } from './balls.ts';
import type { ActivityDragonBallXunbaoPop } from './hosts.ts';

const goals = [{ needed: 100 }, { needed: 300, cost: 20 }, { needed: 600 }];
test.each([
  [0, ['0', 'grey', 'grey']],
  [50, ['50', 'grey', 'grey']],
  // A ball shows its part from the start, and never all of it before its time.
  [100, ['100', '20', 'grey']],
  [200, ['100', '60', 'grey']],
  [299, ['100', '99', 'grey']],
  [300, ['100', '100', '50']],
  [700, ['100', '100', '100']],
])('after %i hunts', (hunts, seen) => {
  expect(fillBalls(hunts, goals).map(({ percent, grey }) => (grey ? 'grey' : String(percent)))).toEqual(seen);
});

test('ten hunts fill the balls, and what was found lies in the store', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { cm, gd, net, uim } = me.game;
  const window = me.open<ActivityPop>(UIType.activities, new UIData(undefined, 4, 2421));
  me.wait(100);
  const host = window.basePop as never as ActivityDragonBallXunbaoPop;
  const page = host.curpage as ActivityDragonBallAct;
  me.wait(100);
  expect(page.balls.items.source.map((one) => one?.ball.percent)).toEqual([100, 100, 46, 0, 0, 0, 0]);
  me.tap(page.btn_sc);
  me.tap('确 定');
  me.wait(100);
  expect([gd.xunbao.Xunbao8888Info?.huntCount, gd.xunbao.xunlongck.length > 0, !!uim.getUI(UIType.ballHuntResult)]).toEqual([
    52,
    true,
    true,
  ]);

  const waits = () => page.btn_rew.children.some((one) => 'name' in one && one.name === 'hint');
  expect(waits()).toBe(true);
  for (const { goal, type } of cm.activitygoals[168] ?? []) {
    net.ActivityModel.ins().claim(168, type, goal, 1);
    me.wait(600);
  }
  expect(waits()).toBe(false);
});

test.each([
  [2421, '点亮七颗龙珠'],
  [2422, '必得一件宝物'],
  [2423, '钥匙不足时以灵符代替'],
])('hunt %i explains its rules', (activity, rules) => {
  const me = new Client();
  me.enterVeteran();
  me.open(UIType.activities, new UIData(undefined, 4, activity));
  me.wait(100);
  me.tap('规 则');
  me.wait(100);
  me.find(rules);
});

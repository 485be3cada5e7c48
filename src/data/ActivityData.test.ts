import { expect, test } from 'vitest';
import { itemRows } from '../../sandbox/tables/itemRow.ts';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Activity } from '../net/modules/activity.ts';
import { Bag } from '../net/modules/bag.ts';
import { User } from '../net/modules/user.ts';
import type { ActivityRow } from '../tables/activities.ts';
import { ItemKind } from '../tables/items.ts';
import { ShowType } from '../tables/names/showTypes.ts';
import { activityDot } from './angler/activityDots.ts';
import { SettingId } from './settings.ts';

const TASK = 29;
const row = (id: number, more: Partial<ActivityRow> = {}): ActivityRow => ({ id, name: `活动${id}`, group: 1, showType: 2, ...more });
const goal = (id: number, more = {}) => ({ id, goal: id * 10, type: 1, goalShow: '', showReward: '', ...more });
const bean = (id: number, rewardState: number, leftCount = 0) => ({ goal: id * 10, goalType: 1, rewardState, leftCount });

function start(rows: readonly ActivityRow[], goals: Record<number, ReturnType<typeof goal>[]> = {}) {
  const activitys = Object.fromEntries(rows.map((one) => [one.id, one]));
  const data = new Data({ activitys, activitygoals: goals, global: { 38601: { value: '300' } } });
  Object.assign(data.gd.serv, { openDay: 10, createDay: 3, openTime: 0, curZeroTime: 9 * 86_400_000, servertime: 9 * 86_400_000 });
  data.receive(User, 1009);
  return Object.assign(data, { receive: data.receive.bind(data), heard: data.heard.bind(data) });
}

test('a goal that is reached lights its activity, unless nothing is left of it', () => {
  const { gd, receive, heard } = start([row(5, { remind: 1 })], { 5: [goal(1, { count: 3 }), goal(2)] });
  receive(Activity, 4004, { groupId: 1, activityList: [{ activityId: 5, goalBean: [bean(1, 1, 0), bean(2, 0)] }] });
  const lit = () => [gd.angler.activity_groups[1]?.[5], gd.angler.activity_groups_hint[1], activityDot(row(5, { remind: 1 }))];
  expect(lit()).toEqual([0, 2, false]);
  const ids = heard('activity', 'angler');
  receive(Activity, 4005, { group: 1, activityId: 5, goal: 20, type: 1, now: 20, total: 20, state: 1 });
  expect([lit(), ids]).toEqual([
    [1, 1, true],
    ['dots', 'goalProgress'],
  ]);
  receive(Activity, 4002, { group: 1, activityId: 5, goal: 20, type: 1, state: 2 });
  expect(lit()).toEqual([0, 2, false]);
  // One that nobody knows changes nothing.
  receive(Activity, 4005, { group: 7, activityId: 5, goal: 20, type: 1, state: 1 });
  expect(gd.activity.getActivityBean(5, 20, 1)?.rewardState).toBe(2);
});

test('what is free or paid with things has a dot, what costs diamonds has none', () => {
  const item = itemRows([
    { id: 2, kind: ItemKind.currency, name: '灵符' },
    { id: 7, kind: ItemKind.item, name: '精铁' },
  ]);
  const lit = (cost = '') => {
    const casket = row(6, { showType: ShowType.casket, param: cost || '7#1' });
    const { cm, gd, receive } = start([row(5), casket], { 5: [goal(1, { cost })] });
    Object.assign(cm, { item });
    const coinList = [{ itemId: 2, count: Long.from(1000) }];
    receive(Bag, 10002, { coinList, itemList: [{ lid: Long.from(50), itemId: 7, count: 10 }] });
    receive(Activity, 4004, { groupId: 1, activityList: [{ activityId: 5, goalBean: [bean(1, 1)] }] });
    return [gd.activity.hasReward(5), gd.angler.checkmysticalHint()];
  };
  expect([lit(), lit('7#10'), lit('2#60')]).toEqual([
    [true, true],
    [true, true],
    [false, false],
  ]);
});

test('each running group is asked for once, the hall of fame never, that of other windows last', () => {
  const rows = [row(1), row(2), row(3, { group: 5 }), row(4, { group: 94 }), row(6, { group: 8, overTime: 9 }), row(7, { group: 999 })];
  const { gd, sent } = start(rows);
  gd.activity.checkReqActivityData();
  expect(sent).toEqual([
    ['StoreModel.ask', 55],
    ['ActivityModel.askGroup', 1],
    ['ActivityModel.askGroup', 5],
    ['ActivityModel.askGroup', 999],
  ]);
});

test('the special boss is gone after its time, and that is told', () => {
  const { gd, clock, receive, heard } = start([]);
  receive(Activity, 4017, Math.floor(gd.serv.servertime / 1000));
  const ids = heard('activity');
  clock.step(299_000);
  expect([gd.activity.specialActivityBossAlive, ids]).toEqual([true, []]);
  clock.step(1100);
  expect([gd.activity.specialActivityBossAlive, ids, gd.activity.specialActivityBossTimer]).toEqual([false, ['specialBosses'], 0]);
});

test('the time-limited task announces itself once a stage', () => {
  const data = start([row(TASK, { group: 30 })]);
  const { gd, receive, cm } = data;
  Object.assign(cm, { activebuttons: { 20: { id: 20, name: '', data: '511', group: 0, icon: '' } } });
  receive(Activity, 4004, { groupId: 30, activityList: [{ activityId: TASK, goalBean: [bean(1, 0)] }] });
  receive(Activity, 4014, { activityId: TASK, state: 0, goalType: 3, time: gd.serv.servertime / 1000 + 60 });
  const opens = (value: number) => {
    gd.player.settingDic[SettingId.announcedGoal] = { value } as never;
    data.windows.length = data.sent.length = 0;
    gd.activity.checkLimitShowAlert();
    return [data.windows, data.sent.length];
  };
  expect(opens(2)).toEqual([[525], 1]);
  expect(opens(3)).toEqual([[], 0]);
});

test('a button that glows until the first visit knows its window, and its group', () => {
  const { gd, cm } = start([]);
  const button = (id: number, data: string, effect: number) => ({ id, name: '', data, effect, group: 0, icon: '' });
  Object.assign(cm, {
    activebuttons: { 1: button(1, '536#4', 2), 2: button(2, '536#5', 2), 3: button(3, '604', 2), 4: button(4, '536#4', 1) },
  });
  gd.activity.visit(536, 4);
  expect(gd.activity.grouptimes).toEqual({ 1: 1 });
  gd.activity.visit(604, 2);
  expect(gd.activity.grouptimes).toEqual({ 1: 1, 3: 1 });
});

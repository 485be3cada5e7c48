import { expect, test } from 'vitest';
import { openActivity } from '../../../test/activities.ts';
import { Client, UIData } from '../../../test/client.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Activitycharge3to4 } from '../recharges/rewards.ts';
import type { ActivityPop } from './ActivityPop.ts';
import type { ActivityLevelAlthletics, LevelAlthleticsRender } from './LevelRace.ts';

const RACE = 2001;
function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const window = me.open<ActivityPop>(UIType.activities, new UIData(undefined, 1, RACE));
  me.wait(200);
  return { me, window, gd: me.game.gd };
}

test('a reached goal is claimed once; what is not reached says so', () => {
  const { me, window, gd } = start();
  const page = window.basePop as ActivityLevelAlthletics;
  const [gold, first] = [gd.bag.getCount(1), page.list.items.source[0]];
  expect([first?.config.goal, page.list.items.source.length]).toEqual([10, 6]);
  me.tap((page.list.row(0) as LevelAlthleticsRender).btn_get);
  me.wait(200);
  expect(gd.bag.getCount(1) - gold).toBe(20_000);
  expect([page.list.items.source[0]?.config.goal, page.list.items.source.at(-1)?.config.goal]).toEqual([30, 10]);
  expect(gd.activity.getActivityBean(RACE, 10, 1)?.rewardState).toBe(2);
  me.game.net.ActivityModel.ins().claim(RACE, 1, 10, 1);
  me.game.net.ActivityModel.ins().claim(RACE, 1, 100, 1);
  me.wait(200);
  expect(gd.bag.getCount(1) - gold).toBe(20_000);
  expect(me.texts).toEqual(expect.arrayContaining(['尚未达成领取条件']));
});

test('each tab has its page, and its dot while something waits there', () => {
  const { me, window, gd } = start();
  const old = window.basePop;
  me.tap('成长之路');
  me.wait(100);
  expect([window.actId, old?.inView, window.basePop?.constructor.name]).toEqual([2002, false, 'ActivityLevelAlthleticsLong']);
  const dots = () =>
    [...window.radioDic.values()].slice(0, 3).map((radio) => radio.children.some((part) => (part as { name?: string }).name === 'hint'));
  expect(dots()).toEqual([true, true, true]);
  for (const goal of [60, 80]) me.game.net.ActivityModel.ins().claim(2003, 1, goal, 1);
  me.wait(300);
  expect([dots(), gd.angler.activity_groups[1]?.[2003]]).toEqual([[true, true, false], 0]);

  // Some begin with a level.
  const REFINING = 2243;
  const offered = [49, 50].map((level) => {
    gd.player.level = level;
    gd.player.sendNotif('gatesChanged');
    return window.btnIndex.includes(REFINING);
  });
  expect(offered).toEqual([false, true]);
});

test('cumulative recharges stand behind one tab, which opens on the one that waits', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { cm, gd } = me.game;
  const rows = [7001, 7002, 7003, 7004, 7005].map((id, i): ActivityRow => {
    return { id, name: `累充${i}`, group: 5, showType: 2, index: i, remind: 1, ...(i > 1 && { activityType: 85 }) };
  });
  for (const row of rows) (cm.activitys as Record<number, ActivityRow>)[row.id] = row;
  const window = me.open<ActivityPop>(UIType.activities, new UIData(undefined, 5));
  expect(window.btnIndex.slice(0, 3)).toEqual([7001, 7002, -2]);
  gd.angler.activity_groups[5] = { 7004: 1 };
  me.tap('开服累充');
  me.wait(50);
  expect([window.actId, me.texts.includes('累充4')]).toEqual([7004, true]);
  me.tap('累充2');
  expect(window.actId).toBe(7003);
  me.tap('累充0');
  expect([window.actId, me.texts.includes('累充4')]).toEqual([7001, false]);
  // Of the requested type the last one counts.
  expect(window.showActivityTab(5, 0, 0, 85) && window.actId).toBe(7001);
});

test('the menu shows the chosen tab, also one that several activities share; what is over goes, and its page with it', () => {
  const { me, window, page, cm, gd, net } = openActivity<Activitycharge3to4>(2204);
  expect([window.actId, page.siblings.selectedValue, page.list.items.source[0]?.config.goal]).toEqual([2203, 1, 6800]);
  const opened = me.open<ActivityPop>(UIType.activities, new UIData(undefined, 5, 2323));
  const last = opened.radioDic.get(2323);
  expect([opened.actId, opened.scroll.scrollV > 0, opened.btnIndex.at(-1)]).toEqual([2323, true, 2323]);
  const stays = opened.basePop;
  const rows = cm.activitys as Record<number, ActivityRow>;
  const end = (id: number) => {
    rows[id] = { ...(rows[id] as ActivityRow), startTime: 999 };
    net.ActivityModel.ins().askGroup(5);
    me.wait(100);
  };
  end(2202);
  expect([opened.btnIndex.includes(2202), opened.basePop === stays, opened.radioDic.get(2323) === last]).toEqual([false, true, false]);
  end(2323);
  expect([opened.actId, opened.basePop === stays]).toEqual([opened.btnIndex[0], false]);
  expect(gd.activity.checkActivityGroupOpen(5)).toBe(true);
});

test('what only the server can offer joins the menu as soon as it has told of the group', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const window = me.open<ActivityPop>(UIType.activities, new UIData(undefined, 5));
  me.wait(200);
  expect([2206, 2214].map((id) => window.btnIndex.includes(id))).toEqual([true, true]);
});

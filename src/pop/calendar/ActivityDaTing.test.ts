import { expect, test, vi } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { ActivityAdvanceCtrl } from '../../homeui/ActivityAdvanceCtrl.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BossChallengePop } from '../bosses/BossChallengePop.ts';
import type { ActivityDaTing, ActivityRiLiRender } from './ActivityDaTing.ts';

/** With the gap below it. */
const ROW = 120;
const calendarRow = (activityid: number, sort = activityid) => ({
  activityid,
  name: `活动${activityid}`,
  time: '',
  info1: '',
  icon: '',
  level: 1,
  items: '',
  sort,
});
const hours = (id: number, startTime: number, overTime: number) => ({ id, activityType: 9, startTime, overTime, reminder: 1 });
test('no description runs into the condition below it', () => {
  const me = new Client();
  me.enterVeteran();
  const page = me.open<BossChallengePop>(UIType.bosses, new UIData(undefined, 9)).page as ActivityDaTing;
  me.wait(100);
  const hidden = page.list.items.source.flatMap((_, at) => {
    page.scro.scrollV = ROW * at;
    me.wait(50);
    const { txt_name, txt_info, txt_level } = page.list.row(at) as ActivityRiLiRender;
    return txt_level.visible && txt_info.y + txt_info.textHeight > txt_level.y ? txt_name.text : [];
  });
  expect(hidden).toEqual([]);
});

test('whatever is announced stands in the calendar, too', () => {
  const { cm } = new Client().game;
  const announced = Object.values(cm.dailyActivityTime).flatMap((row) => (row?.reminder === 1 ? row.id : []));
  expect(announced.filter((id) => !cm.gameactive[id])).toEqual([]);
});

test('an event can be joined from its beginning to its end, and is announced before', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd, cm, uim } = me.game;
  const minute = Math.floor((gd.serv.servertime + me.game.clock.now - gd.serv.curZeroTime) / 60_000);
  const rows = [hours(1, minute - 1, minute + 2), hours(2, minute + 3, minute + 60)];
  Object.assign(cm, {
    dailyActivityTime: Object.fromEntries(rows.map((row) => [row.id, row])),
    gameactive: { 1: calendarRow(1), 2: calendarRow(2) },
  });
  // News waits as long as a window covers the screen.
  gd.union.closeActivityAvce = false;
  // What was earned while away greets first.
  uim.hide(UIType.news);
  me.game.activityRemindManager.settime();
  me.wait(100);
  expect(uim.getUI(UIType.eventNotice)?.opd.data).toMatchObject({ id: 2 });
  const page = me.open<BossChallengePop>(UIType.bosses, new UIData(undefined, 9)).page as ActivityDaTing;
  me.wait(100);
  const marks = () =>
    [0, 1].map((at) => {
      const row = page.list.row(at) as ActivityRiLiRender;
      return [row.txt_wks.visible, row.txt_jxz.visible, row.btn_go.visible];
    });
  expect(marks()).toEqual([
    [false, true, true],
    [true, false, false],
  ]);
  me.wait(180_000);
  expect(marks()).toEqual([
    [false, false, false],
    [false, false, true],
  ]);
  me.tap((page.list.row(1) as ActivityRiLiRender).btn_go);
  expect(uim.getUI(UIType.bosses)).toBeUndefined();
});

test('an event that would refuse the player says why, and lets her go as soon as she may', () => {
  const me = new Client();
  me.enterVeteran();
  const { cm, gd } = me.game;
  const rows = [hours(1, 0, 1440), hours(2, 0, 1440)];
  Object.assign(cm, {
    dailyActivityTime: Object.fromEntries(rows.map((row) => [row.id, row])),
    gameactive: { 1: { ...calendarRow(1), level: 81 }, 2: { ...calendarRow(2), condition: '30011' } },
  });
  gd.union.haveUnion = false;
  const page = me.open<BossChallengePop>(UIType.bosses, new UIData(undefined, 9)).page as ActivityDaTing;
  const ways = () => {
    me.wait(100);
    return [0, 1].map((at) => {
      const { btn_go, txt_lack } = page.list.row(at) as ActivityRiLiRender;
      return btn_go.visible || txt_lack.text;
    });
  };
  expect(ways()).toEqual(['81级开启', '需要加入行会']);
  gd.player.level = 81;
  gd.player.sendNotif('level');
  expect(ways()).toEqual([true, '需要加入行会']);
  gd.union.haveUnion = true;
  gd.player.sendNotif('guildJoined');
  expect(ways()).toEqual([true, true]);
});

test('whoever has put away the notice of one event is told of the next', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd, cm, uim } = me.game;
  const minute = Math.floor((gd.serv.servertime + me.game.clock.now - gd.serv.curZeroTime) / 60_000);
  const rows = [hours(1, minute + 2, minute + 60), hours(2, minute + 9, minute + 60)];
  Object.assign(cm, { dailyActivityTime: Object.fromEntries(rows.map((row) => [row.id, row])) });
  gd.union.closeActivityAvce = false;
  me.game.activityRemindManager.settime();
  const told: number[] = [];
  for (let second = 0; second < 600; second++) {
    const notice = uim.getUI<ActivityAdvanceCtrl>(UIType.eventNotice);
    if (notice) {
      told.push(notice.cfg.id);
      me.tap(notice.closeBtn);
    }
    me.wait(1000, 100);
  }
  expect(told).toEqual([1, 2]);
});

test('midnight leaves the day of the calendar that one reads', () => {
  vi.setSystemTime(new Date(2030, 4, 8, 23, 59, 30));
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const page = me.open<BossChallengePop>(UIType.bosses, new UIData(undefined, 9)).page as ActivityDaTing;
  me.tap('周日');
  me.wait(31_000);
  expect(page.occupation.selectedValue).toBe(7);
});

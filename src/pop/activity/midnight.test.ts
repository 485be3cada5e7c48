import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BlackMarketPanel } from '../market/BlackMarketPanel.ts';
import type { SmeltPop } from '../market/SmeltPop.ts';
import type { ActivityMasterTrialPop } from '../masterTrial/ActivityMasterTrialPop.ts';
import type { FuliPopSignin } from '../welfare/FuliPopSignin.ts';
import type { ActivityPop } from './ActivityPop.ts';
import type { HallOfFamePanel } from './HallOfFamePanel.ts';

beforeEach(() => void vi.useFakeTimers({ now: new Date(2030, 4, 6, 23, 59, 30), toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

/** Until the new day has begun; the connection may be lost just then. */
function untilMorning(me: Client, isLost: boolean): void {
  me.wait(25_000);
  if (isLost) me.game.netManager.disconnect();
  me.wait(6000);
  if (!isLost) return;
  me.game.zorlGame.connection.doReConnect();
  me.wait(2000);
}

test('at midnight what is counted by the day begins anew, also on pages that are open', () => {
  const me = new Client();
  me.enterVeteran();
  const { gd, net } = me.game;
  me.gameVars.client = 2;
  gd.activity.checkReqActivityData();
  me.wait(300);
  const pay = (id: number) => {
    net.PlatformModel.ins().order(id, '');
    me.wait(100);
  };
  const [LEADER, OFFER, GOAL] = [1, 22131, { activity: 2203, goal: 600, type: 3 }];
  const goal = () => gd.activity.getActivityBean(GOAL.activity, GOAL.goal, GOAL.type)?.rewardState;
  for (let i = 0; i < 3; i++) pay(OFFER);
  net.ActivityModel.ins().claim(GOAL.activity, GOAL.type, GOAL.goal, 0);
  gd.boss.setAllBossDropCount([{ group: LEADER, count: 3 }]);
  const { basePop } = me.open<ActivityPop>(UIType.activities, new UIData(undefined, 83, 2101));
  me.wait(200);
  const signIn = basePop as FuliPopSignin;
  me.tap(signIn.btn_checkin);
  me.wait(100);
  const bought = () => gd.recharge.PurchaseInfo[OFFER]?.count;
  const earned = () => gd.activity.getActivityBean(2213, 3, 7)?.now;
  expect([signIn.btn_checkin.label, bought(), earned(), goal(), gd.recharge.dayTotalRecharge]).toEqual(['今日已签', 3, 3, 2, 3300]);
  const calendar = gd.serv.openDay;

  me.wait(31_000);
  expect([gd.serv.openDay - calendar, signIn.btn_checkin.label, gd.boss.bossDropCount[LEADER]]).toEqual([1, '签 到', undefined]);
  expect([bought(), earned(), goal(), gd.recharge.dayTotalRecharge]).toEqual([0, 3, 0, 0]);
  me.tap(signIn.btn_checkin);
  me.wait(100);
  expect([gd.fuli.qiandaoDay, signIn.btn_checkin.label]).toEqual([10, '今日已签']);
});

test.each([false, true])('whoever looks at the hall of fame as a week ends sees the next one begin, connection lost: %s', (isLost) => {
  vi.setSystemTime(new Date(2030, 4, 5, 23, 59, 30));
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const hall = me.open<ActivityPop>(UIType.activities, new UIData(undefined, 94)).basePop as HallOfFamePanel;
  me.wait(200);
  const [period, until] = [hall.txt_pre.text, hall.txt_time2.text];
  untilMorning(me, isLost);
  me.read('名人堂新的一期开始了');
  expect(hall.destroyed).toBe(false);
  expect([hall.txt_pre.text === period, hall.txt_time2.text === until, hall.txt_time.visible]).toEqual([false, false, true]);
});

test('the next day of the master’s trial opens in a window that is open', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const trial = me.open<ActivityMasterTrialPop>(UIType.masterTrial);
  me.wait(200);
  const locked = () => trial.list_day.items.source.filter((one) => one?.suo).length;
  const before = locked();
  me.wait(31_000);
  expect(locked()).toBe(before - 1);
});

test.each([false, true])('what was exchanged today can be had again on an open page of the black market, connection lost: %s', (isLost) => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const page = me.open<SmeltPop>(UIType.blackMarket).page as BlackMarketPanel;
  me.wait(100);
  me.tap('兑 换');
  me.wait(200);
  const left = () => page.itemList.items.source[0]?.dat.left;
  expect(left()).toBe(0);
  untilMorning(me, isLost);
  expect(left()).toBe(1);
});

test.each([
  [1, 2201, '累计天数', '累计充值天数'],
  [4, 2229, '充值任务', '今日充值30元'],
  [5, 2203, '高级累充', '今日充值648元'],
])('a new day leaves what the player has turned to: group %i, activity %i', (group, activity, list, shown) => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  me.open(UIType.activities, new UIData(undefined, group, activity));
  me.wait(200);
  me.tap(list);
  me.wait(200);
  me.find(shown);
  me.wait(31_000);
  me.find(shown);
});

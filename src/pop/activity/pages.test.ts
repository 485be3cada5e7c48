import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { FuliPopSignin } from '../welfare/FuliPopSignin.ts';
import type { ActivityNewXunBaoPop } from './ActivityNewXunBaoPop.ts';
import type { ActivityPop } from './ActivityPop.ts';
import type { FangzhouPop, FangzhouRender } from './FangzhouPop.ts';
import type { HallOfFamePanel } from './HallOfFamePanel.ts';
import type { Famous } from './hofRows.ts';
import type { NewFirstChargezhigou } from './NewFirstChargezhigou.ts';

// Periods of the hall of fame are weeks: it is a Wednesday.
beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2026, 2, 4, 12), toFake: ['Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});
function start() {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const page = <P>(group: number, id = 0) => {
    const window = me.open<ActivityPop>(UIType.activities, new UIData(undefined, group, id));
    me.wait(200);
    return window.basePop as P;
  };
  return { me, page, ...me.game };
}

test('the hall of fame: everybody by place, the gaps with what they ask for, and periods before', () => {
  const { me, page } = start();
  const hall = page<HallOfFamePanel>(94);
  const places = () => hall.list_rank.items.source as Famous[];
  expect([places().length, places()[0]?.score, hall.list_rank.selectedIndex]).toEqual([100, expect.any(Number), 0]);
  expect(places()[99]).toMatchObject({ rank: 100, activityRankCfg: { start: 51 } });
  me.tap('排名奖励');
  me.wait(100);
  expect(me.texts).toContain('4-10');
  me.tap('往期回顾');
  me.tap(hall.img_bg);
  me.wait(50);
  expect(hall.list_periodi.items.source.map(({ periodi }) => periodi)).toEqual([5, 4, 3, 2, 1]);
  me.tap('第三期');
  me.wait(200);
  expect([places().length, places()[9]?.activityRankCfg, hall.bitl_period.text]).toEqual([10, undefined, '第三期']);
});

test('the hall of fame is asked anew once a minute, also when its page was closed meanwhile', () => {
  const { me, page, uim } = start();
  me.tap(page<HallOfFamePanel>(94).btn_f5);
  me.wait(20_000);
  uim.hide(UIType.activities);
  const { btn_f5 } = page<HallOfFamePanel>(94);
  expect([btn_f5.label, btn_f5.enabled]).toEqual(['40秒', false]);
  me.wait(41_000);
  expect([btn_f5.label, btn_f5.enabled]).toEqual(['', true]);
});

test('a first purchase is paid, then drawn; its page stays under the finger, and the window opens at the next one', () => {
  const { me, gd, uim } = start();
  const window = me.open<NewFirstChargezhigou>(UIType.firstPurchase);
  const before = gd.bag.getCount(3033);
  me.game.net.PlatformModel.ins().order(101, '');
  me.wait(200);
  expect([window.btn_get.visible, window.im_red.visible, gd.angler.first_zhigou]).toEqual([true, true, 1]);
  me.tap(window.btn_get);
  me.wait(30_000);
  expect([gd.bag.getCount(3033) - before, window.img_ylq.visible, gd.angler.first_zhigou]).toEqual([1, true, 0]);
  expect([window.radioSelect, window.btn_cz.visible]).toEqual([1, false]);
  const opened = () => {
    uim.hide(UIType.firstPurchase);
    return me.open<NewFirstChargezhigou>(UIType.firstPurchase).radioSelect;
  };
  expect(opened()).toBe(2);
  me.game.net.PlatformModel.ins().order(103, '');
  me.wait(200);
  expect(opened(), 'a gift waits there').toBe(3);
});

test('the ark takes what it asks for, and rewards it', () => {
  const { me, page, gd } = start();
  const ark = page<FangzhouPop>(83, 2102);
  const row = ark.list_item.row(0) as FangzhouRender;
  const iron = gd.bag.getCount(3041);
  me.tap(row.btn_up);
  me.wait(100);
  me.tap('确 定');
  me.wait(200);
  expect([iron - gd.bag.getCount(3041), gd.activity.ark.fangzhouInfoArr[0]?.curPersonCount, ark.txt_person_gx.text]).toEqual([
    5,
    1,
    '个人贡献：10',
  ]);
});

test('signing in is for the desktop client, one day after the other', () => {
  const { me, page, gd } = start();
  const signIn = page<FuliPopSignin>(83, 2101);
  me.tap(signIn.btn_checkin);
  expect(me.texts).toContain('需微端登录才能签到');
  me.gameVars.client = 2;
  me.tap(signIn.btn_checkin);
  me.wait(200);
  expect([gd.fuli.qiandaoDay, signIn.btn_checkin.label, signIn.curCanCheckinDay]).toEqual([9, '今日已签', 0]);
  me.tap(signIn.btn_get);
  me.wait(200);
  expect(gd.fuli.getGiftList).toEqual([1, 2]);
});

test('the treasure hunt turns between its views; a dot says that something lies in the warehouse', () => {
  const { me, page, cm, gd } = start();
  const view = me.activityPages.pages[99];
  me.activityPages.hunt = { 0: view, 1: view, 2: view };
  (cm.activitys as Record<number, ActivityRow>)[6660] = { id: 6660, name: '秘宝', group: 6, showType: 666 };
  const hunt = page<ActivityNewXunBaoPop>(6);
  const drawing = hunt.curpage;
  expect(drawing?.opd.data).toBe(6660);
  const dot = () => hunt.r2.children.some((mark) => (mark as { source?: string }).source === 'hint');
  gd.activity.sendNotif('huntResult', {});
  expect(dot()).toBe(true);
  me.tap(hunt.r2);
  gd.xunbao.sendNotif('secretStore', { item: [] } as never);
  expect([drawing?.inView, hunt.curpage?.opd.data, dot()]).toEqual([false, undefined, false]);
});

test('what is spent counts for the hall of fame at once, and a past period shows its own sum', () => {
  const { me, page, net } = start();
  const hall = page<HallOfFamePanel>(94);
  const sum = () => Number(/\d+/.exec(hall.txt_info.text)?.[0]);
  const before = sum();
  net.StoreModel.ins().buy(9631, 1, 0);
  me.wait(100);
  hall.requestData();
  me.wait(100);
  expect([before, sum()]).toEqual([1860, 1940]);
  net.ActivityModel.ins().askHall(4);
  me.wait(100);
  expect(sum()).toBe(940);
});

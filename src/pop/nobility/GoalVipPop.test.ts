import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ActivityGoals } from '../activity/ActivityGoals.ts';
import type { GoalRow } from '../activity/GoalRow.ts';
import type { FuliUnderLinePop } from './FuliUnderLinePop.ts';
import type { GoalVipPanel } from './GoalVipPanel.ts';
import type { GoalVipPop } from './GoalVipPop.ts';
import type { MiningPanel } from './MiningPanel.ts';
import type { MsVipPanel, MsVipPop } from './MsVipPop.ts';
import type { VipStore2 } from './VipStore2.ts';
import type { WelfarePanel } from './WelfarePanel.ts';

function play() {
  const me = new Client();
  me.enterVeteran();
  me.wait(600);
  return { me, ...me.game };
}

test('levels are claimed from the lowest on; the next one can be bought at once', () => {
  const { me, gd, uim } = play();
  const page = me.open<GoalVipPop>(UIType.vip).page as GoalVipPanel;
  expect([gd.goalVipData.lv, page.list_radio.selectedIndex, page.btn_reward.label]).toEqual([5, 2, '领取奖励']);
  me.tap(page.list_radio.row(3) as never);
  me.tap(page.btn_reward);
  me.find('请先领取上一档的会员奖励');
  me.tap(page.list_radio.row(2) as never);
  me.tap(page.btn_reward);
  me.wait(200);
  expect([gd.goalVipData.rewardStateData[3], page.list_radio.selectedIndex]).toEqual([2, 3]);
  me.tap(page.list_radio.row(5) as never);
  expect([page.grp_warm.visible, page.btn_reward.visible]).toEqual([true, false]);

  // Whatever level is looked at, the button sells the next one.
  expect([page.txt_mine.text, page.btn_ms.label]).toEqual(['当前贵族等级：4', '升至贵族5级']);
  me.tap(page.btn_ms);
  me.wait(100);
  const isGrey = () => !!page.list_radio.row(5)?.filters?.length;
  const before = isGrey();
  const shop = (uim.getUI(UIType.vipPurchase) as MsVipPop).page as MsVipPanel;
  expect(shop.bit_num.text).toBe('800');
  // All goals are told again with a new level.
  const { level } = gd.player;
  me.game.net.UserModel.ins().command('exp 3000000000');
  me.wait(600);
  expect([gd.player.level > level, uim.getUI(UIType.vipPurchase)?.inView]).toEqual([true, true]);
  me.tap(shop.btn_gm);
  me.wait(100);
  me.tap('确 定');
  me.wait(200);
  expect([gd.goalVipData.lv, gd.goalVipData.rewardStateData[5], uim.getUI(UIType.vipPurchase)?.inView ?? false]).toEqual([6, 1, false]);
  expect([before, isGrey()]).toEqual([true, false]);
});

test('packs of VIP levels are bought in order, paid and claimed', () => {
  const { me, gd } = play();
  // Dots are looked for one after the other.
  me.wait(3000);
  const tab = me.open<GoalVipPop>(UIType.vip, new UIData(undefined, 1)).page as WelfarePanel;
  me.wait(50);
  const page = tab.page as VipStore2;
  expect([page.vip.text, page.btn_buy.label, gd.angler.vipPackHint]).toEqual(['2', '领 取', true]);
  me.tap(page.btn_buy);
  me.wait(100);
  expect([page.btn_buy.label, gd.angler.vipPackHint]).toEqual(['已购买', false]);
  for (let step = 0; step < 9; step++) page.showRight();
  expect([page.vip.text, page.btn_buy.label, page.btn_buy.enabled]).toEqual(['7', '198元购买', false]);
  for (let step = 0; step < 4; step++) page.showLeft();
  expect([page.btn_buy.label, page.btn_buy.enabled, gd.player.vipLevel]).toEqual(['30元购买', true, 4]);
});

test('an activity beside the packs gives its rewards there', () => {
  const { me, gd } = play();
  me.open(UIType.mainScreen);
  me.wait(3000);
  const tab = me.open<GoalVipPop>(UIType.vip, new UIData(undefined, 1)).page as WelfarePanel;
  me.wait(50);
  me.tap('贵族恩典');
  me.wait(50);
  const iron = gd.bag.getCount(3041);
  me.tap(((tab.page as ActivityGoals).list.row(0) as GoalRow).btn_get);
  me.wait(100);
  expect(gd.bag.getCount(3041) - iron).toBe(10);
});

test('what was earned offline is claimed once; a full bag leads to recycling first', () => {
  const { me, gd } = play();
  // All dots have been looked for by then.
  me.wait(4000);
  const page = me.open<GoalVipPop>(UIType.vip, new UIData(undefined, 2)).page as FuliUnderLinePop;
  const pills = gd.bag.getCount(3031);
  expect([page.txt_time.text, gd.angler.underline]).toEqual(['6小时', 1]);
  const free = gd.bag.emptyItemGridCount;
  const bag = Object.entries(gd.bag.bagDic);
  gd.bag.emptyItemGridCount = 0;
  gd.bag.bagDic = {};
  me.tap(page.btn_get);
  me.find('背包空间不足，现在去回收吗？');
  me.tap('确 定');
  me.wait(100);
  for (const window of [UIType.recycling, UIType.bag]) {
    expect(me.game.uim.getUI(window)).toBeDefined();
    me.game.uim.hide(window);
  }
  gd.bag.emptyItemGridCount = free;
  gd.bag.bagDic = Object.fromEntries(bag);
  me.tap(page.btn_get);
  me.wait(200);
  expect([gd.bag.getCount(3031) > pills, page.btn_get.enabled, gd.angler.underline]).toEqual([true, false, 0]);
});

test('a dig takes the chosen spot and brings luck; more digs ask until told not to', () => {
  const { me, gd } = play();
  const page = me.open<GoalVipPop>(UIType.vip, new UIData(undefined, 5)).page as MiningPanel;
  me.wait(100);
  const digs = gd.mining.miningdata?.digNum ?? 0;
  me.tap(page.list.row(2) as never);
  me.tap(page.btn_wk);
  me.wait(200);
  me.game.uim.hide(UIType.rewards);
  expect(gd.mining.miningdata).toMatchObject({ digNum: digs - 1, mineList: { 0: { digState: 0 }, 2: { digState: 1 } } });
  expect([gd.mining.miningdata?.luckyValue ?? 0, page.list.selectedIndex]).toEqual([expect.any(Number), 2]);
  gd.mining.miningShowAlert1 = false;
  me.tap(page.jiaBtn0);
  me.wait(100);
  expect([gd.mining.miningdata?.digNum, gd.mining.allbuydata?.buyDigNum]).toEqual([digs, 1]);
  me.tap(page.jiaBtn);
  me.wait(100);
  me.find('今日还可购买5/5次');
});

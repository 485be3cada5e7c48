import { expect, test } from 'vitest';
import { tellStars } from '../../../sandbox/answers/divineStars.ts';
import { Client, UIData } from '../../../test/client.ts';
import { SettingId } from '../../data/settings.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { GoalVipPop } from '../nobility/GoalVipPop.ts';
import type { HomeNewFakeVip } from './HomeNewFakeVip.ts';
import type { NewFakeVipDialog } from './NewFakeVipDialog.ts';
import type { NewFakeVipPanel } from './NewFakeVipPanel.ts';
import type { ShenbinGiftPop } from './ShenbinGiftPop.ts';
import type { ShenbinRankDialog } from './ShenbinRankDialog.ts';

const [GOALS, GIFTS] = [3, 4];
const SOUL = 1702;
function play() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(600);
  const page = <P>(tab: number): P => me.open<GoalVipPop>(UIType.vip, new UIData(undefined, tab)).page as P;
  return { me, player, page, ...me.game };
}

test('a reached star gives its reward once; those beyond the next one are closed', () => {
  const { me, page, gd } = play();
  const stars = page<NewFakeVipPanel>(GOALS);
  expect([gd.newFakeVipData.lv, stars.list_radio.selectedIndex, stars.btn_reward.label]).toEqual([3, 3, '无法领取']);
  me.tap(stars.list_radio.row(2) as never);
  me.tap(stars.btn_reward);
  me.wait(100);
  expect([gd.newFakeVipData.rewardStateData[3], stars.btn_reward.label, stars.btn_reward.enabled]).toEqual([2, '已领取', false]);
  me.tap(stars.list_radio.row(5) as never);
  expect([stars.grp_warm.visible, stars.list_goal.items.length]).toEqual([true, 0]);
});

test('gifts are sold one after the other up to the next star; what they hold raises the weapon', () => {
  const { me, page, gd, net, uim } = play();
  const gifts = page<ShenbinGiftPop>(GIFTS);
  me.wait(100);
  const diamonds = gd.bag.getCount(2, { merge: true });
  for (const price of [60, 120, 200, 300]) {
    me.tap(gifts.btn_buy);
    me.wait(50);
    me.find(`是否花费${price}灵符购买本礼包？`);
    me.tap('确 定');
    me.wait(100);
  }
  expect([diamonds - gd.bag.getCount(2, { merge: true }), gifts.txt_level.text, gifts.btn_buy.visible]).toEqual([680, '四星礼包', false]);
  expect(me.texts.filter((text) => text.startsWith('消耗：'))).toEqual([]);
  net.BagModel.ins().use(1, SOUL, undefined, 0);
  me.wait(100);
  // The page, open meanwhile, has the next one.
  expect([gifts.txt_info.text, gifts.txt_level.text, gifts.btn_buy.visible]).toEqual(['当前神兵等级：4星', '五星礼包', true]);
  const told = me.open<NewFakeVipDialog>(UIType.starGoals);
  expect([gd.newFakeVipData.lv, told.txt_star.text]).toEqual([4, '神兵已升至4星']);
  me.tap(told.btn_go);
  me.wait(100);
  expect(((uim.getUI(UIType.vip) as GoalVipPop).page as NewFakeVipPanel).btn_reward.label).toBe('领取奖励');
});

test('a sealed star waits for the whole server; its guard can be fought meanwhile', () => {
  const { me, page, player, gd } = play();
  // All dots have been looked for by then.
  me.wait(4000);
  Object.assign(player.role.parts.divineStars as object, { hunted: 999, used: 99 });
  tellStars(player);
  me.wait(100);
  const stars = page<NewFakeVipPanel>(GOALS);
  me.wait(100);
  me.find('全服5星神兵激活人数达15人可解除封印，当前13人。');
  expect([stars.list_goal.items.length, stars.txt_count.text, gd.angler.shenbinCountHint]).toEqual([0, '挑战次数：2/2', true]);
  // Others follow within some hours.
  Object.assign(player.game.saved.world?.starSeal as object, { first: player.game.now - 2 * 3_600_000 });
  tellStars(player);
  me.wait(100);
  me.find('已满足条件，待明日零点解除封印');
  me.tap(stars.btn_go);
  me.wait(300);
  expect([gd.arpgInst.cfgId, gd.boss.dupCountData[45001]]).toEqual([45001, 1]);
});

test('the ranking has ten places and tells the own one', () => {
  const { me } = play();
  const ranking = me.open<ShenbinRankDialog>(UIType.weaponRanking);
  me.wait(100);
  expect([ranking.list_rank.items.length, ranking.txt_myRank.text, ranking.txt_myLevel.text]).toEqual([
    10,
    '排名：16',
    '我的星级：3星神兵',
  ]);
});

test('the main screen shows the goals, the next star or nothing, as the player chooses', () => {
  const { me, page, gd, uim } = play();
  me.open(UIType.mainScreen);
  const piece = uim.getUI(UIType.goals) as HomeNewFakeVip;
  expect(piece.grp_main.visible).toBe(false);
  me.tap(piece.btn_toggle);
  me.wait(200);
  me.find('使用3枚神兵魄(2/3)');
  const stars = page<NewFakeVipPanel>(GOALS);
  me.tap(stars.radio1);
  me.wait(100);
  expect([piece.grp_goals.visible, piece.bit_level.text]).toEqual([false, '4星神兵']);
  me.tap(stars.radio2);
  me.wait(100);
  expect([gd.player.settingDic[SettingId.starGoals]?.value, uim.getUI(UIType.goals)?.inView ?? false]).toEqual([2, false]);
});

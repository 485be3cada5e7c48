import { expect, test, vi } from 'vitest';
import { Bag } from '../../../sandbox/bag/Bag.ts';
import { Client, UIData } from '../../../test/client.ts';
import type { RewardShow } from '../../alert/RewardShow.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { DailyPanel, DailyRewardItem } from './DailyPanel.ts';
import type { FuliRetrieve } from './FuliRetrieve.ts';
import type { GuidePanel } from './GuidePanel.ts';
import type { GuidePop } from './GuidePop.ts';
import type { GuideTextPage } from './GuideTextPage.ts';

function play() {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  return { me, player, ...me.game };
}

test('the handbook: items stand between the words, and a page that was seen needs no dot', () => {
  const { me, gd } = play();
  const window = me.open<GuidePop>(UIType.guide);
  me.wait(50);
  const book = window.page as GuidePanel;
  const page = book.page as GuideTextPage;
  const rows = page.group_text.children.map((row) => row.children.length);
  expect(rows).toEqual([1, 5, 1, 3]);
  expect([page.list_model.items.length, gd.lilian.checkZnHintByType2(1)]).toEqual([4, true]);
  me.tap('变强之路');
  me.wait(100);
  expect([gd.lilian.checkZnHintByType2(1), gd.lilian.checkZnHint(), window.txt_title.text]).toEqual([false, true, '变强之路']);
});

test('trials: boxes of the day open in the preview, rewards of the week on the page', () => {
  const { me, gd } = play();
  const page = me.open<GuidePop>(UIType.guide, new UIData(undefined, 1)).page as DailyPanel;
  expect([gd.lilian.dailyPoint, page.txt_val.text, page.img_progress.width]).toEqual([40, '40', 258]);
  expect(page.list.items.source.map(({ id }) => id)).toEqual([2, 4, 5, 6, 1, 3]);
  me.tap(page.list_huoyue.row(0) as never);
  me.wait(100);
  me.tap((me.game.uim.getUI(UIType.rewardList) as RewardShow).btn_get);
  me.wait(100);
  expect([gd.lilian.dailyRewards, me.game.uim.getUI(UIType.rewardList)]).toEqual([{ 1: 1 }, undefined]);
  me.tap('领 取');
  me.wait(100);
  expect([gd.lilian.weekRewards, gd.lilian.weekPoint]).toEqual([{ 11: 1 }, 250]);
  const missed = page.list.items.source.findIndex(({ id }) => me.game.cm.dailytask[id]?.link === '1#604#4');
  me.tap((page.list.row(missed) as DailyRewardItem).txt_btn);
  me.wait(100);
  expect((me.game.uim.getUI(UIType.guide) as GuidePop).txt_title.text).toBe('资源找回');
});

test('missed rewards: bound money asks nothing, the other until told not to; both forms pay', () => {
  const { me, gd, player } = play();
  const host = me.open<GuidePop>(UIType.guide, new UIData(undefined, 4)).page as GuidePanel;
  me.wait(50);
  const page = host.page as FuliRetrieve;
  const left = () => gd.fuli.fuliRetrieveData.map(({ index, leftFindCount }) => `${index}×${leftFindCount}`);
  // Who lacks the price has no dot.
  const purse = vi.spyOn(gd.bag, 'getCount').mockReturnValue(0);
  for (const dot of [0, 1]) {
    gd.angler.checkFuliRetrieve();
    expect(gd.angler.retrieve).toBe(dot);
    purse.mockRestore();
  }
  me.tap('元宝找回');
  me.wait(200);
  expect(left()).toEqual(['2×3', '3×5', '4×1', '5×3']);
  me.tap('灵符找回');
  me.wait(100);
  me.find('是否花费20灵符找回该奖励？');
  me.tap('确 定');
  me.wait(200);
  expect(left()).toEqual(['2×3', '3×4', '4×1', '5×3']);
  const own = (bound: number, open: number) => {
    const bag = new Bag(player);
    Object.assign(bag.coins, { 41: bound, 20: open });
    bag.tell();
    me.wait(100);
    return page.btn_0.main;
  };
  expect([own(100, 49), own(100, 50)]).toEqual([false, true]);
  me.tap(page.btn_0);
  me.wait(200);
  expect([left(), page.grp_cos0.visible]).toEqual([['3×4', '4×1', '5×3'], false]);
  me.tap(page.btn_1);
  me.wait(100);
  me.tap('确 定');
  me.wait(200);
  expect([left(), page.lab_waring.visible, gd.angler.retrieve]).toEqual([[], true, 0]);
});

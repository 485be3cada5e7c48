import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { Button } from '../../kit/button.ts';
import { Platformgift } from '../../net/modules/platformgift.ts';
import type { PopCommon } from '../../ui/PopCommon.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { OfferRow } from '../activity/OfferRow.ts';
import type { GiftListPage } from './GiftListPage.ts';
import type { HalcorTingPop } from './HalcorTingPop.ts';
import type { PqTingPop } from './PqTingPop.ts';

test('a member claims what the platform gives, and sees why not where something is lacking', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  expect([gd.angler.operTingHint, gd.angler.operTeQuanHint, gd.angler.operSpecHint, gd.angler.operFerroHint]).toEqual([
    true,
    true,
    true,
    true,
  ]);

  const hall = me.open<PqTingPop>(UIType.memberHall, new UIData(undefined, 1));
  me.wait(100);
  expect(me.texts).toContain('VIP4可领取');
  const { gifts } = (hall.page as PqTingPop).page as GiftListPage;
  me.tap((gifts.row(0) as OfferRow<unknown>).btn_get);
  me.wait(100);
  expect(gd.operData.getRewardState(8, 801)).toBe(2);
  // Whoever rises on the platform meanwhile sees it.
  player.send(Platformgift, 139009, { level: 4, extra: 4, normalLevel: 4 });
  player.send(Platformgift, 139004, { isMember: 1, level: 4, yearPay: 0 });
  me.wait(100);
  expect(me.texts).not.toContain('VIP4可领取');
  uim.hide(UIType.memberHall);

  const special = me.open<HalcorTingPop>(UIType.platformHall, new UIData(undefined, 2));
  me.tap('平台护佑增益');
  const power = gd.player.power;
  me.tap('领取奖励');
  me.wait(300);
  expect([gd.operData.operBuffId, gd.player.power > power]).toEqual([60020, true]);

  me.tap('分享礼包');
  me.wait(100);
  expect(gd.operData.getRewardState(17, 1701)).toBe(0);
  me.tap((special.page as GiftListPage).btn_share);
  me.wait(1200);
  expect(gd.operData.getRewardState(17, 1701)).toBe(1);

  me.tap('下载礼包');
  me.wait(100);
  expect(me.texts).toContain('下载盒子');
});
test('the tiers: what the own one reaches can be claimed, for the next one there is the way to it', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const tiers = me.open<PopCommon>(UIType.memberTiers);
  me.tap(tiers.tabButton(3) as Button);
  me.wait(100);
  expect(me.texts).toContain('金牌会员特权享受中');
  me.tap('钻石会员');
  me.wait(100);
  expect(me.texts).toContain('前往充值');
  expect(me.texts).not.toContain('前  往');
});

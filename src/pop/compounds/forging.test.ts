import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BagPopCompound2 } from './BagPopCompound2.ts';
import type { HechengPop } from './HechengPop.ts';
import type { Yihuo } from './Yihuo.ts';

test('a weapon is forged from the one before it; without materials the server says what is missing', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<HechengPop>(UIType.compound, new UIData(null, 2)).page as BagPopCompound2;
  const made = page.newItem.data?.itemId as number;
  const before = [gd.bag.getCount(made), gd.bag.getCount(3041), gd.bag.getCount(1)] as const;
  // The veteran's old cauldron saves gold elsewhere, not here.
  me.tap(page.btn1);
  me.wait(200);
  expect([gd.bag.getCount(made), gd.bag.getCount(3041), gd.bag.getCount(1)]).toEqual([before[0] + 1, before[1] - 20, before[2] - 5000]);
  me.tap(page.btn1);
  me.wait(200);
  expect(gd.bag.getCount(made)).toBe(before[0] + 1);
  expect(me.texts.some((text) => text.endsWith('不足'))).toBe(true);
});

test('the fire grows in its slot, the player’s apart from the hero’s; later ranks can only be looked at', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const window = me.open<HechengPop>(UIType.compound, new UIData(null, 3));
  const page = window.page as Yihuo;
  me.wait(100);
  expect([gd.yihuo.getYiHuorank(1), page.list_yihuo.selectedIndex, page.scroll.scrollV]).toEqual([3, 3, 230]);
  const dot = () => {
    gd.angler.checkYiHuoHint();
    return gd.angler.yhHint;
  };
  const { xhupgrade } = me.game.cm;
  const { 1: ranks } = xhupgrade;
  const lit = dot();
  Object.assign(xhupgrade, { 1: { ...ranks, 4: { ...ranks?.[4], condition: '10149' } } });
  expect([lit, dot()]).toEqual([true, false]);
  Object.assign(xhupgrade, { 1: ranks });
  const { hpMax } = gd.player;
  me.tap(page.btn_upgrade);
  me.wait(300);
  // As much as the page has told more of the next rank.
  const life = (rank: number) => Number(ranks?.[rank]?.txt.match(/生命 \+(\d+)/)?.[1]);
  expect(gd.player.hpMax - hpMax).toBe(life(4) - life(3));
  expect([gd.yihuo.getYiHuorank(1), gd.yihuo.getYiHuorank(2), page.list_yihuo.selectedIndex]).toEqual([4, 3, 4]);
  me.tap(page.list_yihuo.row(6) as never);
  expect(page.btn_upgrade.visible).toBe(false);
  // A rank that is hidden moves the others up, and what they mean stays.
  Object.assign(xhupgrade, { 1: { ...ranks, 2: { ...ranks?.[2], condition2: '10149' } } });
  page.btnChangeHero();
  expect([page.list_yihuo.selectedItem?.type, page.btn_upgrade.visible]).toEqual([5, true]);
  me.tap('英');
  me.wait(50);
  expect([page.heroType, page.list_yihuo.selectedIndex, page.btn_upgrade.visible]).toEqual([2, 3, true]);
});

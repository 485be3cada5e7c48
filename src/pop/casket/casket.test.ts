import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import type { PopCommon } from '../../ui/PopCommon.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { ActivityMysticalReward } from './ActivityMysticalReward.ts';

test('three prizes are chosen, then boxes give what they hide, until one leads up', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<PopCommon>(UIType.mysteryReward).page as ActivityMysticalReward;
  const box = (slot: number) => me.tap(page.board.row(slot) ?? page);
  me.tap(page.img_rank);
  me.tap(page.list_preview.row(0) ?? page);
  expect(me.game.tipsManager.shown).toHaveLength(1);
  me.tap(page.btn_close_preview);
  me.tap(page.img_change);
  for (const at of [0, 1, 2, 3]) {
    me.tap(page.list_pick.row(at) ?? page);
    me.wait(50);
  }
  expect(page.list_pick.items.source.map((one) => one?.selected)).toEqual([true, true, true, false, false, false]);
  me.tap(page.btn_sure);
  me.wait(100);
  expect(page.list_special.items.length).toBe(3);

  const paid = gd.bag.getCount(2, { merge: true });
  box(0);
  me.tap('快速开启');
  me.wait(100);
  expect([gd.activity.casket.Mysticallist[0]?.index, gd.bag.getCount(2, { merge: true }) < paid]).toEqual([0, true]);
  gd.activity.casket.MysticalRewardShow = false;
  for (let slot = 1; slot < 24 && !gd.activity.casket.MysticalState; slot++) {
    box(slot);
    me.wait(100);
  }
  const way = Object.values(gd.activity.casket.Mysticallist).find(({ special }) => special)?.index ?? -1;
  box(way);
  me.tap('前 往');
  me.wait(100);
  expect(page.txt_storey.text).toBe('神匣二层');
  expect(gd.activity.casket.Mysticallist).toEqual({});
});

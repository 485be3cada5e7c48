import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import type { Button } from '../../kit/button.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { NpcTreasurePanel } from './NpcTreasurePanel.ts';
import type { TreasurePop } from './TreasurePop.ts';

test('a body is woken first and tempered then, the hero’s apart; the list comes back afterwards', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  const list = me.open<TreasurePop>(UIType.treasureHunt);
  const go = (at: number) => {
    me.tap((list.cards.row(at) as unknown as { btn_go: Button }).btn_go);
    me.wait(50);
    return uim.getUI(UIType.temperedBody) as NpcTreasurePanel;
  };
  const panel = go(1);
  expect([uim.getUI(UIType.treasureHunt), panel.btn_up.label]).toEqual([undefined, '激 活']);
  const defence = gd.player.attribute[7] ?? 0;
  for (const level of [1, 2]) {
    me.tap(panel.btn_up);
    me.wait(200);
    expect([gd.trea.rowOf(2)?.level, panel.btn_up.label]).toEqual([level, '提 升']);
  }
  expect((gd.player.attribute[7] ?? 0) - defence).toBe(36);
  me.tap('英');
  expect([panel.heroType, panel.btn_up.label]).toEqual([2, '激 活']);
  me.tap(panel.btn_close);
  me.wait(50);
  expect(uim.getUI(UIType.treasureHunt)).toBeDefined();
});

test('what a body takes in is shown on its page, first the player’s, then the hero’s', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd, net } = me.game;
  const HEART = 93416;
  net.StoreModel.ins().buy(163, 2, 0);
  me.wait(100);
  const life = gd.player.attribute[1] ?? 0;
  const use = () => {
    gd.bag.sendReqUseItem(1, HEART);
    me.wait(200);
    return me.texts.filter((text) => text.endsWith('血魔之心'));
  };
  expect([use(), (gd.player.attribute[1] ?? 0) - life]).toEqual([['角色：IV · 血魔之心'], 3000]);
  expect(use()).toEqual(['角色：IV · 血魔之心', '英雄：I · 血魔之心']);
});

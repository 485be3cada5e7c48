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

import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { NewTianfuItem } from './NewTianfuItem.ts';
import type { NewTianfuPanel } from './NewTianfuPanel.ts';
import type { NewTianfuPop } from './NewTianfuPop.ts';

test('talents are planned along the branches, taken back in turn, and woken together', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<NewTianfuPop>(UIType.talentTree).page as NewTianfuPanel;
  me.wait(100);
  const node = (group: number) => page.tree.children.find((one) => (one as NewTianfuItem).data?.group === group) as NewTianfuItem;
  const tap = (group: number) => {
    me.tap(node(group));
    me.wait(50);
  };
  tap(9);
  expect(me.texts).toContain('未激活前置天赋');
  for (const group of [5, 7, 8, 7]) tap(group);
  expect([5, 7, 8, 9].map((group) => node(group).isLit)).toEqual([true, true, true, false]);
  tap(8);
  expect(node(8).isLit).toBe(false);
  expect(page.txt_cost.text).toContain('天赋种：4');
  me.tap(page.btn_save);
  me.wait(300);
  expect(Object.keys(gd.newTianfu.tianfuInfo_play[1] ?? {})).toEqual(['1', '2', '3', '4', '5', '6', '7']);
  me.tap(page.btn_pageR);
  tap(1);
  me.read('第一重天赋未激活满');
});

test('a talent that the server refuses goes out again and can be planned anew', () => {
  const me = new Client();
  const player = me.enterVeteran();
  me.wait(300);
  const page = me.open<NewTianfuPop>(UIType.talentTree).page as NewTianfuPanel;
  const node = (group: number) => page.tree.children.find((one) => (one as NewTianfuItem).data?.group === group) as NewTianfuItem;
  const { level } = player.role;
  me.tap(node(5));
  player.role.level = 1;
  me.tap(page.btn_save);
  expect(node(5).isLit).toBe(false);
  me.wait(200);
  expect(node(5).isLit).toBe(false);
  player.role.level = level;
  me.tap(node(5));
  me.tap(page.btn_save);
  me.wait(200);
  expect(node(5).isLit).toBe(true);
});

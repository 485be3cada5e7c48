import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { EightComposeDialog } from './EightComposeDialog.ts';

test('three trigrams of a rank become one of the next; others leave the list after the first choice', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const dialog = me.open<EightComposeDialog>(UIType.trigrams);
  const choose = (at: number) => me.tap(dialog.list.row(at) as never);
  expect(dialog.list.items.length).toBe(5);
  choose(0);
  choose(1);
  expect(dialog.list.items.length).toBe(4);
  me.tap(dialog.btn_fight);
  expect(me.texts).toContain('请先放置八卦装备');
  choose(2);
  choose(3);
  me.wait(300);
  expect(me.texts).toContain('您已经选择了三个，当前无法继续选择');
  // One is taken back for another.
  me.tap(dialog.item1);
  choose(3);
  const made = dialog.item.data?.itemId as number;
  expect(gd.bag.getCount(made)).toBe(0);
  me.tap(dialog.btn_fight);
  me.wait(200);
  expect([gd.bag.getCount(made), gd.player.getEightEquipFromBag().length, dialog.item.data?.isNull]).toEqual([1, 3, true]);
  expect(me.game.uim.getUI(UIType.rewards)).toBeDefined();

  me.game.uim.hide(UIType.rewards);
  const highest = Object.values(me.game.cm.compose).findLast((row) => row?.type === 13)?.targetId;
  me.game.net.UserModel.ins().command(`item ${highest} 3`);
  me.wait(200);
  for (const _ of [1, 2, 3]) choose(dialog.list.items.source.findIndex((one) => one?.itemId === highest && !one?.showRect));
  me.tap(dialog.btn_fight);
  expect(me.texts).toContain('已是最高阶');
});

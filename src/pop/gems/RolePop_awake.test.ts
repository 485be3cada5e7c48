import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BaoshiPop } from './BaoshiPop.ts';
import type { RolePop_awake } from './RolePop_awake.ts';

const DUST = 3045;

test('a slot rises for spirit dust, up to its highest level; an empty one does not, and two taps take a piece off', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<BaoshiPop>(UIType.gems, new UIData(null, 2)).page as RolePop_awake;
  const before = gd.player.attribute[63] ?? 0;
  me.tap(page.btn_up);
  me.wait(200);
  expect([gd.awake.levelOf(101, 1), gd.bag.getCount(DUST), (gd.player.attribute[63] ?? 0) - before]).toEqual([4, 52, 3]);
  expect(me.texts).toEqual(expect.arrayContaining(['圣灵·日 +4', '+4']));

  const choose = (at: number) => {
    me.tap(page.list_awake.row(at) as never);
    me.wait(500);
    me.game.tipsManager.closeTip();
  };
  choose(2);
  expect([page.btn_up.label, page.btn_up.enabled]).toEqual(['已满级', false]);
  choose(8);
  me.tap(page.btn_up);
  expect(me.texts.filter((text) => text === '暂未穿戴装备')).toHaveLength(2);

  me.button = 2;
  choose(1);
  expect([gd.player.equipInfo[102]?.itemId, page.list_awake.selectedIndex]).toEqual([expect.any(Number), 1]);

  for (let taps = 0; taps < 2; taps++) {
    me.tap(page.list_awake.row(1) as never);
    me.wait(100);
  }
  me.wait(300);
  expect([gd.player.equipInfo[102], page.txt_name.text]).toEqual([undefined, '暂未穿戴装备']);
  me.drag(page.list_awake.row(0) as never, 0, -400);
  me.wait(300);
  expect(gd.player.equipInfo[101]).toBeUndefined();
});

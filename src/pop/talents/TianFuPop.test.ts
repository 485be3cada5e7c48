import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { TianFu } from './TianFu.ts';
import type { TianFuPop } from './TianFuPop.ts';

test('two clicks spend a point, one does not; refusals say why, and a reset gives everything back', () => {
  const me = new Client();
  me.capability.mobileUI = false;
  me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  const page = me.open<TianFuPop>(UIType.talents, new UIData(2)).page as TianFu;
  const tap = (group: number) => {
    for (const _ of 'ab') me.tap(page.talents0.row(group - 1) as never);
    me.wait(200);
  };
  me.tap(page.talents0.row(0) as never);
  me.wait(500);
  expect(gd.tianfuData.herotfLvArr).toEqual({});
  expect(me.texts).toEqual(expect.arrayContaining(['英雄天赋', '天赋点数：1']));
  tap(3);
  expect(me.texts).toContain('尚未达到升级条件！');
  tap(1);
  expect([gd.tianfuData.herotfLvArr, gd.tianfuData.herotfcount, gd.tianfuData.herotfCls]).toEqual([{ 1: 1 }, 0, 1]);

  me.tap('角\n色');
  me.wait(100);
  tap(1);
  expect(me.texts).toContain('当前已升到最高等级！');
  me.tap(page.btn_reset);
  me.wait(100);
  me.tap('确 定');
  me.wait(300);
  expect([gd.tianfuData.tfLvArr, gd.tianfuData.tfCount, gd.tianfuData.herotfLvArr]).toEqual([{}, 15, { 1: 1 }]);
  expect(uim.getUI(UIType.talents)).toBeDefined();
});

test('by touch the tooltip raises the talent of the role that is shown', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<TianFuPop>(UIType.talents, new UIData(2)).page as TianFu;
  me.tap(page.talents0.row(0) as never);
  me.wait(500);
  me.tap('升 级');
  me.wait(100);
  me.tap('确 定');
  me.wait(300);
  expect([gd.tianfuData.herotfLvArr, gd.tianfuData.tfLvArr[1]]).toEqual([{ 1: 1 }, 5]);
});

test.each(['战士', '法师'])('what sharpens the blade of a %s is her own kind of attack', (career) => {
  const me = new Client();
  const player = me.enterVeteran(Number(career === '法师'));
  me.wait(300);
  const attack = () => player.game.world.person(player).attack[1];
  const before = attack();
  me.game.net.GeniusModel.ins().reset(1);
  me.wait(300);
  expect([me.game.gd.tianfuData.tfLvArr, before - attack()]).toEqual([{}, 90]);
});

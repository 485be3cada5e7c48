import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { NingdanPanel } from './NingdanPanel.ts';
import type { NingdanPop } from './NingdanPop.ts';

test('a pill is condensed, a gold one fused, and the hero has its own', () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<NingdanPop>(UIType.alchemy).page as NingdanPanel;
  me.wait(200);
  const lit = () => page.ningdanList.items.source.map((row) => row?.lit);
  expect(lit()).toEqual([1, 2, 3, 4, 5, 2, 0, 0, 0]);
  expect(page.txt_ronghe.text).toBe('融合金丹：2/3\n当前4个');
  me.tap(page.btn_ningdan);
  me.wait(200);
  expect(lit()[5]).toBe(3);
  for (const _ of [1, 2]) {
    me.tap(page.btn_ronghe);
    me.wait(200);
  }
  expect([gd.liandan.LiandanInfo[1]?.goldUsedNum, me.texts.includes('已达融合上限')]).toEqual([3, true]);
  me.tap(page.btn_tq);
  expect(page.txt_tq.text).toContain('双丹小成');
  expect(page.txt_tq.text).toContain('四丹小成');
  page.heroType = 2;
  page.btnChangeHero();
  me.wait(200);
  expect(lit()).toEqual([1, 2, 1, 0, 0, 0, 0, 0, 0]);
  // Gold pills count only where one was fused.
  me.tap(page.btn_attr);
  expect(page.txt_attr.text).toBe('生　　命：216');
  me.tap(page.btn_ningdan);
  me.wait(200);
  expect(page.txt_attr.text).toBe('生　　命：270');
});

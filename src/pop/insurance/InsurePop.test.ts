import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { InsureEquipment } from './InsurePanel.ts';
import type { InsurePop } from './InsurePop.ts';

test('a worn piece is insured after a question, moves to the other list, and gives a part of its price back', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<InsurePop>(UIType.insurance).page as InsureEquipment;
  const charms = () => gd.bag.getCount(93403);
  const before = charms();
  const count = page.items.items.length;
  expect(page.btn_buy1.enabled).toBe(false);

  const lid = page.items.items.source[0]?.lid;
  me.tap(page.items.row(0) as never);
  for (const answer of ['取 消', '确 定']) {
    me.tap(page.btn_buy1);
    me.tap(answer);
    me.wait(200);
  }
  expect([gd.insure.isInsureEquip(lid as never), page.items.items.length, before - charms()]).toEqual([true, count - 1, 12]);

  me.tap(page.change_state);
  expect(page.items.items.source.map((piece) => [piece?.lid, piece?.param])).toEqual([[lid, '穿']]);
  me.tap(page.items.row(0) as never);
  me.tap(page.btn_buy1);
  me.tap('确 定');
  me.wait(200);
  expect([gd.insure.isInsureEquip(lid as never), before - charms()]).toEqual([false, 8]);
});

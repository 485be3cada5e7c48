import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { AddMagic } from './AddMagic.ts';
import type { CleanMagic } from './CleanMagic.ts';
import type { MohunPop } from './MohunPop.ts';

const [WEAPON, FROST] = [1, 2900202];

test('only enchants for its slot are offered for a piece, which then carries their name', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<MohunPop>(UIType.enchants).page as AddMagic;
  me.tap(page.lists.row(page.lists.items.source.findIndex(({ index }) => index === WEAPON)) as never);
  expect(page.lists.items.source.map(({ itemId }) => itemId)).toEqual([FROST]);
  me.tap(page.lists.row(0) as never);
  expect(me.texts).toContain('霜刃·破军刀');
  const attack = gd.player.attribute[5] ?? 0;
  me.tap(page.btn_act);
  me.wait(200);
  const { extraType, extraValue } = gd.player.equipInfo[WEAPON] ?? {};
  expect([gd.bag.getMohunId(extraType, extraValue), gd.bag.getCount(FROST), (gd.player.attribute[5] ?? 0) - attack]).toEqual([
    FROST,
    0,
    80,
  ]);
});

test('an enchant comes out of a piece of the bag, after a question', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<MohunPop>(UIType.enchants, new UIData(undefined, 1)).page as CleanMagic;
  const before = gd.bag.getCount(2900201);
  expect(page.lists.items.length).toBe(1);
  me.tap(page.lists.row(0) as never);
  for (const answer of ['取 消', '确 定']) {
    me.tap(page.btn_act);
    me.tap(answer);
    me.wait(200);
  }
  expect([page.lists.items.length, gd.bag.getCount(2900201) - before]).toEqual([0, 1]);
});

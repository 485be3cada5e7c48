import { afterEach, expect, test, vi } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { BaoshiPop } from '../gems/BaoshiPop.ts';
import type { ForgePop_jl_pos, NewRein_posRender } from './ForgePop_jl_pos.ts';
import type { NewCuilianPop } from './NewCuilianPop.ts';
import type { NewForgePop_jl } from './NewForgePop_jl.ts';

const CHARM = 92004;
afterEach(() => vi.restoreAllMocks());

test('a slot rises by luck and falls without it, unless a charm protects it; a suit counts all slots', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(2000);
  const { gd } = me.game;
  const window = me.open<NewCuilianPop>(UIType.tempering);
  const page = window.page as NewForgePop_jl;
  expect(
    [...(window.btnRadioGrp?.buttons ?? [])].map((button) => button.children.some((part) => (part as { name?: string }).name === 'hint')),
  ).toEqual([true, true]);
  const temper = (luck: number) => {
    vi.spyOn(Math, 'random').mockReturnValue(luck);
    me.tap(page.upBtn);
    me.wait(300);
    return gd.forge.mineRefine.list[1]?.level;
  };
  expect([temper(0), temper(0.99), temper(0)]).toEqual([6, 5, 6]);
  me.tap(page.checkGro);
  expect([temper(0.99), gd.bag.getCount(CHARM, { merge: true })]).toEqual([6, 29]);
  expect(me.texts).toEqual(expect.arrayContaining(['初火·淬炼+3 (16/16)', '+7']));

  me.tap(window.btnRadioGrp?.children[1] as never);
  me.wait(50);
  expect(me.texts).toContain('初火·淬炼+3 (0/16)');
  me.tap(page.lists.row(15) as never);
  me.tap(page.upBtn);
  me.wait(300);
  expect(gd.forge.mineRefine.herolist[406]?.level).toBe(1);
});

test('the window of gems tempers the slot of a worn piece, or refines the piece', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const page = me.open<BaoshiPop>(UIType.gems, new UIData(undefined, 1)).page as ForgePop_jl_pos;
  me.tap(page.lists.row(1) as never);
  me.tap(page.upBtn);
  me.wait(200);
  me.tap(page.btn_radio1);
  expect(page.lists.items.source.every(({ index = 0 }) => index <= 10)).toBe(true);
  me.tap(page.upBtn);
  me.wait(200);
  const { forge, player } = me.game.gd;
  expect([forge.mineRefine.list[4]?.level, player.equipInfo[1]?.jingLianLevel]).toEqual([9, 1]);
  const notes = page.lists.items.source.map((_, at) => (page.lists.row(at) as NewRein_posRender | undefined)?.txt_note.text ?? '');
  expect(notes.filter((note) => note.endsWith('级'))).toEqual(['武器　1级']);
});

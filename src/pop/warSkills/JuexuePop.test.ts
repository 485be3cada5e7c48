import { expect, test } from 'vitest';
import { Client } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { JuexueComposeDialog } from './dialogs.ts';
import type { Juexue } from './Juexue.ts';
import type { JuexuePop } from './JuexuePop.ts';

function start(touch = true) {
  const me = new Client();
  me.capability.mobileUI = touch;
  me.enterVeteran();
  me.wait(300);
  const { gd, uim } = me.game;
  const page = me.open<JuexuePop>(UIType.warSkills).page as Juexue;
  me.wait(300);
  const books = (id: number) => gd.juexue.getDataFromBag().find(({ itemId }) => itemId === id)?.count ?? 0;
  return { me, gd, uim, page, books };
}

test('a chosen book is practised once, also when the player does not wait for the end', () => {
  const { me, gd, uim, page, books } = start();
  me.tap(page.btn_xiulian);
  expect(me.texts).toContain('请先选择战技');
  // A better book of an art that is known takes its place.
  const BETTER = 921_032;
  const choose = (id: number) => {
    const at = page.list.items.source.findIndex((book) => book?.id === id);
    me.tap(page.list.row(at) as never);
    me.tap(page.btn_xiulian);
    me.wait(100);
    me.tap('确认');
  };
  expect([books(BETTER), gd.bag.getCount(BETTER), page.icon2.data.id]).toEqual([2, 2, 921_031]);
  choose(BETTER);
  me.wait(4000);
  expect([books(BETTER), page.icon2.data.id, page.btn_xiulian.enabled]).toEqual([1, BETTER, true]);
  const OTHER = 921_022;
  choose(OTHER);
  me.wait(600);
  uim.hide(UIType.warSkills);
  me.wait(300);
  expect([books(OTHER), gd.juexue.selStudyId]).toEqual([1, 0]);
});

test('the confirmed book is practised on its page, whatever is tapped meanwhile', () => {
  const { me, page, books } = start();
  const [BETTER, OTHER] = [921_032, 921_022];
  const tap = (id: number) => me.tap(page.list.row(page.list.items.source.findIndex((book) => book?.id === id)) as never);
  tap(BETTER);
  me.tap(page.btn_xiulian);
  me.wait(100);
  me.tap('确认');
  me.wait(300);
  tap(OTHER);
  me.tap(page.radio_2);
  me.tap(page.btn_ly);
  me.wait(2000);
  const seen = page.icon2.data;
  me.wait(3000);
  expect([books(BETTER), books(OTHER), page.icon2.data, page.icon2.img_sel.visible]).toEqual([1, 2, seen, false]);
  me.tap(page.radio_1);
  expect(page.icon2.data.id).toBe(BETTER);
  // Another one is of use on the next page only.
  me.tap(page.btn_xl);
  me.wait(500);
  tap(BETTER);
  const before = page.btn_xiulian.glows;
  me.tap(page.radio_2);
  expect([before, page.btn_xiulian.glows]).toEqual([false, true]);
});

test('slots are locked by a tap, and three books of a level become another', () => {
  const { me, gd, uim, page, books } = start();
  me.tap(page.btn_ly);
  me.wait(500);
  me.tap(page.icon2);
  me.wait(100);
  me.tap('确 定');
  me.wait(200);
  expect(page.icon2.data.isLock).toBe(true);

  me.tap(page.txt_link);
  me.wait(100);
  const dialog = uim.getUI<JuexueComposeDialog>(UIType.warSkillExchange) as JuexueComposeDialog;
  me.tap(dialog.btn_fight);
  expect(me.texts).toContain('请先放置战技');
  for (const _ of [1, 2, 3]) me.tap(dialog.list.row(0) as never);
  const [first] = gd.juexue.getDataFromBag();
  const before = books(921_012);
  me.tap(dialog.btn_fight);
  me.wait(200);
  expect([first && books(first.itemId), books(921_012)]).toEqual([1, before + 1]);
});

test('with the mouse an art explains itself as long as the pointer rests on it', () => {
  const { me, page } = start(false);
  const { x, y } = page.icon2.toGlobal({ x: 38, y: 38 });
  const isTold = () => me.texts.some((text) => text.startsWith('类型：战技书'));
  me.pointer('pointermove', x, y);
  expect(isTold()).toBe(true);
  me.pointer('pointermove', 0, 0);
  expect(isTold()).toBe(false);
});

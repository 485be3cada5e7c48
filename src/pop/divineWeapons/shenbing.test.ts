import { afterEach, expect, test, vi } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import type { Folding } from '../../controls/Folding.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Shenbing_fl } from './Shenbing_fl.ts';
import type { Shenbing_rh } from './Shenbing_rh.ts';
import type { ShenbingComposeDialog } from './ShenbingComposeDialog.ts';
import type { Shenbing_ch, Shenbing_dh } from './ShenbingPages.ts';
import type { ShenbingPop } from './ShenbingPop.ts';

const client = () => {
  const me = new Client();
  me.enterVeteran();
  me.wait(300);
  return me;
};
const pageOf = <P>(me: Client, tab: number) => me.open<ShenbingPop>(UIType.divineWeapons, new UIData(undefined, tab)).page as P;
afterEach(() => void vi.restoreAllMocks());

test('a weapon is tempered until it is full, and its soul forged to the end of its chain', () => {
  const me = client();
  const page = pageOf<Shenbing_ch>(me, 1);
  const degree = () => page.txt_chance.text;
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.9);
  me.tap(page.upBtn);
  me.wait(100);
  expect(degree()).toBe('淬魂程度 32%');
  random.mockReturnValue(0);
  me.tap(page.upBtn);
  me.wait(100);
  expect([degree(), page.txt_name.text]).toEqual(['淬魂程度 40%', '诛邪神兵']);
  me.tap('玄天神铠');
  expect([degree(), page.txt_no.visible, page.upBtn.enabled]).toEqual(['淬魂程度 100%', true, false]);

  const soul = pageOf<Shenbing_dh>(me, 2);
  expect(soul.lists.items.length).toBe(2);
  me.tap('玄天神铠');
  expect([soul.txt_attr1.text, soul.upBtn.enabled]).toEqual(['神兵锻魂已达最高等级', false]);
  me.tap('诛邪神兵');
  me.tap(soul.upBtn);
  me.wait(100);
  expect(soul.txt_attr0.text).toContain('2重');
});

test('a weapon goes over into a piece of its slot; whoever has one already is asked first', () => {
  const me = client();
  const { gd } = me.game;
  const page = pageOf<Shenbing_fl>(me, 3);
  expect(page.btn_act.enabled).toBe(false);
  const join = () => {
    me.tap(page.lists.row(0) as never);
    me.tap('诛邪神兵');
    me.tap(page.btn_act);
    me.wait(100);
  };
  join();
  const box = () => {
    const { extraType, extraValue } = gd.player.equipInfo[1] ?? {};
    return gd.bag.getShenbingBoxid(extraType, extraValue);
  };
  expect([box(), me.texts.includes('诛邪神兵')]).toEqual([11, false]);

  const made = pageOf<Shenbing_rh>(me, 0);
  me.tap('诛邪·贪狼');
  me.tap(made.btn_compund);
  me.wait(100);
  const again = pageOf<Shenbing_fl>(me, 3);
  me.tap(again.lists.row(0) as never);
  me.tap('诛邪神兵');
  Object.assign(again.item_spec.data ?? {}, { itemStarBean: { level: 2 } });
  me.tap(again.btn_act);
  me.find('确定附灵诛邪神兵？将一并失去：强星 2星');
  me.tap('取 消');
  Object.assign(again.item_spec.data ?? {}, { itemStarBean: undefined });
  me.tap(again.btn_act);
  me.wait(100);
  expect(box()).toBe(11);
  me.tap('确 定');
  me.wait(100);
  expect(box()).toBe(12);
});

test('the dots of recipes go with the materials', () => {
  const me = client();
  const page = pageOf<Shenbing_rh>(me, 0);
  const { header } = page.list_item.row(0) as unknown as Folding<unknown, unknown>;
  const isMarked = () => header.children.some((one) => 'name' in one && one.name === 'hint');
  expect(isMarked()).toBe(true);
  me.tap('诛邪·贪狼');
  for (const _ of [1, 2, 3]) {
    me.tap(page.btn_compund);
    me.wait(600);
  }
  expect([isMarked(), page.txt_name.text]).toEqual([false, '诛邪·贪狼']);
});

test('three pieces of a rank and kind become one of the next', () => {
  const me = client();
  const { gd } = me.game;
  const dialog = me.open<ShenbingComposeDialog>(UIType.composeWeapons, new UIData(2));
  expect(dialog.list.items.length).toBe(1);
  me.tap(dialog.btn_fight);
  expect(me.texts).toContain('请先放置铭片');
  me.wait(2000);
  for (let i = 0; i < 4; i++) me.tap(dialog.list.row(0) as never);
  expect(me.texts).toContain('您已经选择了三个，当前无法继续选择');
  me.tap(dialog.btn_fight);
  me.wait(100);
  expect([gd.bag.getCount(2840201), gd.bag.getCount(2840202)]).toEqual([1, 1]);
  expect([dialog.list.items.source.map((piece) => piece?.count), dialog.btn_fight.glows]).toEqual([[1, 1], false]);
});

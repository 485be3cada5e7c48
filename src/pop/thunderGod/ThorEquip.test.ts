import { expect, test } from 'vitest';
import { Client, UIData } from '../../../test/client.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { DaKuafuPop } from '../crossServer/DaKuafuPop.ts';
import type { ThorDissolvePop } from './ThorDissolvePop.ts';
import type { ThorEquip } from './ThorEquip.ts';

test('the part in front is woken, replaced by a better piece, and raised with materials', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const page = me.open<DaKuafuPop>(UIType.sharedServers, new UIData(undefined, 5)).page as ThorEquip;
  const press = () => {
    me.tap(page.btn_sj);
    me.wait(300);
  };
  const bring = (place: number) => {
    me.tap(page.cells.row(place) as never);
    me.wait(1200);
  };
  expect([page.txt_part.text, page.btn_sj.label]).toEqual(['雷环', '激活']);
  press();
  expect([gd.thor.getThorLevel(1, 1, 7), page.btn_sj.label]).toEqual([1, '升阶']);

  bring(6);
  expect([page.txt_part.text, page.btn_sj.label, page.txt_next.text.includes('180')]).toEqual(['雷刃', '替换', true]);
  press();
  expect([gd.thor.getThorLevel(1, 1, 3), page.btn_sj.label]).toEqual([3, '升阶']);
  press();
  expect(gd.thor.getThorLevel(1, 1, 3)).toBe(4);
});

test('surplus pieces are taken apart, but not by themselves when the hero could use them', () => {
  const me = new Client();
  me.capability.mobileUI = true;
  me.enterVeteran();
  me.wait(300);
  const { gd } = me.game;
  const window = me.open<ThorDissolvePop>(UIType.thunderDissolving, new UIData());
  expect([window.pieces.items.length, window.btn_dissolve.enabled]).toEqual([1, false]);
  const stones = gd.bag.getCount(93511);
  me.tap(window.pieces.row(0) as never);
  me.tap(window.btn_dissolve);
  me.wait(200);
  expect([window.pieces.items.length, gd.bag.getCount(93511) - stones]).toEqual([0, 10]);
});

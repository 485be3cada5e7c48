import { expect, test } from 'vitest';
import { itemRow } from '../../sandbox/tables/itemRow.ts';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Equip } from '../net/modules/equip.ts';
import { Refine } from '../net/modules/refine.ts';
import { ItemKind } from '../tables/items.ts';

const SWORD = 1;
const item = { [SWORD]: itemRow({ id: SWORD, kind: ItemKind.equipment, name: '剑', slot: 1, quality: 3 }) };
const lid = Long.from(7);
const rolled = (value: number) => ({ attributeType: [5], attributeValue: [value] });

test('a slot of which nothing was known has risen from nothing; then each attempt tells whether it rose', () => {
  const data = new Data();
  const results: number[] = [];
  data.gd.forge.addObserver({ update: (id, payload) => id === 'tempered' && results.push((payload as { result: number }).result) });
  for (const refileLevel of [4, 5, 4]) data.receive(Refine, 55003, { roleType: 2, refineInfo: { equipSlot: 4, refileLevel } });
  expect(results).toEqual([1, 1, 0]);
  expect([data.gd.forge.refinesOf(2)[4], data.gd.forge.refinesOf(1)[4]]).toMatchObject([{ level: 4, cindex: 1, roletype: 2 }, undefined]);
});

test('a better roll that nobody has kept is not thrown away unasked, and keeping it changes the piece', () => {
  const data = new Data({ item, attribute_score: { 5: { description: '', display: 1, score: 3, type: 1, show: 1 } } } as never);
  const { forge, player } = data.gd;
  const ask = () => {
    let went: boolean | undefined;
    forge.ensureNoUnsavedBestAttr((go) => {
      went = go;
    });
    return [went, data.questions.length];
  };
  data.receive(Equip, 13001, { type: 1, equipList: [{ index: 1, itemId: SWORD, lid, jiPinBean: rolled(10) }] });
  const heard = data.heard('forge');
  expect(ask()).toEqual([true, 0]);
  data.receive(Equip, 13034, { lid, roleType: 1, jiPinBean: rolled(9) });
  expect(ask()).toEqual([true, 0]);
  data.receive(Equip, 13034, { lid, roleType: 1, jiPinBean: rolled(12) });
  data.answer = 'CANCEL';
  expect(ask()).toEqual([false, 1]);
  data.answer = 'AGREE_SELECT' as never;
  expect([ask(), ask()]).toEqual([
    [true, 2],
    [true, 2],
  ]);

  data.receive(Equip, 13036, { lid: Long.from(8), roleType: 1, jiPinBean: rolled(1) });
  expect([forge.unsavedXiLian?.jiPinBean, heard]).toEqual([rolled(12), ['washed', 'washed']]);
  data.receive(Equip, 13036, { lid, roleType: 1, jiPinBean: rolled(12) });
  expect([forge.unsavedXiLian, player.equipInfo[1]?.jiPinBean, heard.at(-1)]).toEqual([undefined, rolled(12), 'washingKept']);
});

test('stars go as far as quality and soul refining let them', () => {
  const stars = Object.fromEntries([1, 2, 3, 4, 5, 6].map((star) => [star, { attributeShow: '', cost: '' }]));
  const data = new Data({ item, upStar: { 1: stars }, upStarMax: { 3: { levelMax: 5, bySoul: '2#4#9' } } } as never);
  const most = (refineSoulLevel: number) => data.gd.forge.starsOf({ itemId: SWORD, refineSoulLevel }).most;
  expect([most(0), most(1), most(2), most(7)]).toEqual([2, 4, 5, 5]);
  const ready = (level: number) => data.gd.player.checkArmQstarUp({ itemId: SWORD, itemStarBean: { level } } as never);
  expect([ready(1), ready(2)]).toEqual([true, false]);
});

// Ornaments, smelted parts and the slots of sacred beasts.
import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { Long } from '../net/Long.ts';
import { Equip } from '../net/modules/equip.ts';
import { Ronglian } from '../net/modules/ronglian.ts';
import { ShenxuanEquip } from '../net/modules/shenxuanEquip.ts';
import { Treasure } from '../net/modules/treasure.ts';
import type { Note } from './notifications.ts';

test('ornaments lie with what else the role wears; the last one put on is told', () => {
  const data = new Data({ item: { 7: { 0: 7, 1: 2, 2: '珠' } } });
  const { zhuxainpeishi: ornaments, player, hero } = data.gd;
  const piece = (index: number) => ({ index, itemId: 7, lid: Long.from(index) });
  data.receive(Equip, 13020, { type: 1, fightPower: 10, equipList: [piece(141)] });
  const told: unknown[] = [];
  ornaments.addObserver({ update: (id: Note, slot?: unknown) => told.push([id, slot]) });
  const equipChange = [{ equipIndex: 142, changeEquip: piece(142) }, { equipIndex: 141 }];
  data.receive(Equip, 13021, { type: 1, fightPower: 20, equipChange });
  expect([Object.keys(ornaments.getEquip(1).equips), Object.keys(player.equipInfo), hero.equipInfo]).toEqual([['142'], ['142'], {}]);
  expect([ornaments.getEquip(1).fightPower, told]).toEqual([20, [['ornamentSlot', 142]]]);
});

test.each([
  [[5, 3, 7], 23, 2],
  [[5, 0, 7], 0, 2],
  [[5, 3], 0, 1],
])('smelted parts of levels %j reach step %i', (levels, step, fives) => {
  const row = (rank: number) => ({ id: 20 + rank, rank, subType: '1#2#3' });
  const data = new Data({ rongLianSuit: { 9: { 1: row(1), 2: row(3), 3: row(4) } } });
  const smeltList = levels.map((level, i) => ({ subType: i + 1, point: 0, level }));
  data.receive(Ronglian, 147001, { roleType: 1, smeltList });
  const { ronglian } = data.gd;
  expect([ronglian.getRongLianSuitId(9), ronglian.getSuitNumByLevel(9, 5), ronglian.getRongLianSuitId(8)]).toEqual([step, fives, 0]);
});

test('all slots come by beasts from 0, a single one by beasts from 1', () => {
  const data = new Data();
  const { shenxuan } = data.gd;
  const HolyBeastStrengthenBean = [{ type: 1, list: [{ subType: 181, level: 4 }] }];
  data.receive(ShenxuanEquip, 169012, { roleType: 2, HolyBeastStrengthenBean });
  data.receive(ShenxuanEquip, 169014, { roleType: 2, group: 2, holyBeastBean: { subType: 182, level: 1 } });
  expect([181, 182].map((slot) => [shenxuan.levelOf(2, slot, 2), shenxuan.levelOf(2, slot, 1)])).toEqual([
    [4, 0],
    [1, 0],
  ]);
});

test('a special item is presented once, when it is new', () => {
  const data = new Data({ global: { 29501: { value: '0#7' } }, item: { 7: { 0: 7, 1: 3, 2: '印', 26: '1#546' } } });
  const windows = [0, 5, 6].map((SpecialItem) => {
    data.receive(Treasure, 14005, { roleType: 1, treasureList: [{ type: 2, itemId: 1, SpecialItem }] });
    return data.windows.length;
  });
  expect(windows).toEqual([0, 1, 1]);
});

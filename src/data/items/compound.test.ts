import { expect, test } from 'vitest';
import { itemRows } from '../../../sandbox/tables/itemRow.ts';
import { Data } from '../../../test/data.ts';
import { Long } from '../../net/Long.ts';
import { Bag } from '../../net/modules/bag.ts';
import { Equip } from '../../net/modules/equip.ts';
import type { CompoundRow } from '../../tables/items.ts';

const item = itemRows([
  { id: 7, kind: 3, name: '精铁' },
  { id: 100, kind: 2, name: '铁剑', slot: 1, rank: 1 },
  { id: 101, kind: 2, name: '钢剑', slot: 1, rank: 2 },
  { id: 102, kind: 2, name: '宝剑', slot: 1, rank: 3 },
  { id: 900, kind: 2, name: '匠人戒', slot: 61 },
]);
const global = { 35602: { value: '900#2000&900#5000' }, 35603: { value: '7' } };
const recipe = (more: Partial<CompoundRow>): CompoundRow => ({ id: 1, name: '', hero: 1, product: '102#1', itemid1: '7#10', ...more });

test('a recipe can be made from the bag, with discounts and with what is worn or has become part of another piece', () => {
  const worn = (index: number, itemId: number, ...extra: number[]) => ({
    index,
    itemId,
    lid: Long.from(index),
    extraType: [5],
    extraVlaue: extra,
  });
  const cases: [says: string, can: boolean, iron: number, worn: ReturnType<typeof worn>[], recipe: Partial<CompoundRow>][] = [
    ['enough', true, 10, [], {}],
    ['too little', false, 9, [], {}],
    ['cheaper with the ring', true, 8, [worn(61, 900)], {}],
    ['cheaper for the hero only with the hero’s ring', false, 8, [worn(61, 900)], { hero: 2 }],
    ['forged for the whole price, also with the ring', false, 8, [worn(61, 900)], { tab: 1 }],
    ['something as good is worn', false, 10, [worn(1, 102)], {}],
    ['something as good is worn, but that does not matter', true, 10, [worn(1, 102)], { tab: 1 }],
    ['the worn piece is the material', true, 0, [worn(1, 101)], { itemid1: '101#1', type2: 1 }],
    ['the worn piece is improved', false, 0, [worn(1, 101, 9)], { itemid1: '101#1', type2: 1 }],
    ['the worn piece holds the material', true, 0, [worn(1, 100, 101)], { itemid1: '101#1' }],
    ['only a hint how it is got', false, 10, [], { type: 998, prompt: 1 }],
  ];
  for (const [says, can, iron, equipList, more] of cases) {
    const data = new Data({ item, global });
    data.receive(Bag, 10002, { itemList: [{ lid: Long.from(50), itemId: 7, count: iron }] });
    data.receive(Equip, 13001, { type: 1, equipList });
    expect([says, data.gd.bag.checkCompound({ 1: [recipe(more)] })]).toEqual([says, can]);
  }
});

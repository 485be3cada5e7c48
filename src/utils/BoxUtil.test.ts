import { expect, test } from 'vitest';
import { Data } from '../../test/data.ts';
import { ConditionType } from '../tables/conditions.ts';
import { ItemCol, type ItemRow } from '../tables/items.ts';
import { BoxUtil } from './BoxUtil.ts';
import type { Pair } from './packed.ts';

const item = (id: number, more: Partial<ItemRow> = {}): ItemRow =>
  ({ [ItemCol.id]: id, [ItemCol.kind]: 3, [ItemCol.name]: `物${id}`, ...more }) as ItemRow;
const opens = { [ItemCol.useType]: 2 };
function start(items: string) {
  const { gd } = new Data({
    box: { 1: { items }, 50: { items: '11-7;12-1' }, 51: { items: '11-1;51-1' } },
    item: {
      ...Object.fromEntries([11, 12, 13].map((id) => [id, item(id)])),
      50: item(50, { ...opens, [ItemCol.listContents]: 1 }),
      51: item(51, opens),
    },
    conditions: { 5: { conditionType: ConditionType.level, conditionParam: '10' } },
  });
  Object.assign(gd.player, { career: 1, sex: 2, level: 9 });
  Object.assign(gd.hero, { career: 3, sex: 1 });
}
const list = (cells: readonly { itemId?: number; count?: number }[] | undefined) => cells?.map(({ itemId, count }) => [itemId, count]);

test.each([
  [
    'an entry with two fields is for everybody',
    '11-2;12-3',
    [
      [11, 2],
      [12, 3],
    ],
  ],
  [
    'careers: own, other, any',
    '11-1-0-1;12-1-0-2;13-1-0-12',
    [
      [11, 1],
      [13, 1],
    ],
  ],
  ['careers of player and hero', '11-1-0-5;12-1-0-4', [[11, 1]]],
  ['sexes: above 2 it is the hero that is asked', '11-1-0-0-2;12-1-0-0-1;13-1-0-0-3', [[11, 1]]],
  ['a condition that does not hold; one that is no number', '11-1-0-0-0-0-0-5;12-1-0-0-0-0-0-x', [[12, 1]]],
  [
    'a box inside adds what it holds, once',
    '50-3;13-1',
    [
      [11, 7],
      [12, 1],
      [13, 1],
    ],
  ],
  ['a box that holds itself ends', '51-1', [[11, 1]]],
  ['what does not exist is left out', '99-1;;11-1', [[11, 1]]],
])('%s', (_what, items, expected) => {
  start(items);
  expect(list(BoxUtil.getBoxList(1))).toEqual(expected);
});

test('no box is not an empty one; drops open only what is marked; packed rewards, items and boxes become cells', () => {
  start('50-1;51-2');
  expect(BoxUtil.getBoxList(99)).toBeUndefined();
  const drops: Pair[] = [[13, 1]];
  BoxUtil.getDrops(1, 1, 1, drops, 1);
  expect(drops).toEqual([
    [13, 1],
    [11, 7],
    [12, 1],
    [51, 2],
  ]);
  expect(['11#5&12#2', '13', 13, '1', '', undefined].map((text) => list(BoxUtil.getItemOrBox(text)))).toEqual([
    [
      [11, 5],
      [12, 2],
    ],
    [[13, 1]],
    [[13, 1]],
    [
      [11, 7],
      [12, 1],
      [11, 1],
    ],
    [],
    [],
  ]);
});

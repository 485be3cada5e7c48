import { beforeEach, expect, test } from 'vitest';
import { Data } from '../../../test/data.ts';
import { runsOf } from '../../engine/text.ts';
import { CommonUtils } from '../CommonUtils.ts';

const attribute = (description: string, type = 1) => ({ description, type, display: 1 });
const item = (id: number, kind: number, stack: number) => ({ 0: id, 1: kind, 2: '', 16: stack, 19: `icon${id}` });
let data: Data;
beforeEach(() => {
  data = new Data({
    attribute_score: {
      1: attribute('生命'),
      4: attribute('攻击'),
      5: attribute('攻击'),
      11: attribute('攻速'),
      12: attribute('暴击', 2),
      36: attribute('MP'),
      50: { ...attribute('隐藏'), display: 0 },
      61: attribute('神力', 3),
    },
    textstyle: { 50: { textColor: '01f801' }, 184: { textColor: 'e1dac0' } },
    level: { 60: { upgrade: 0, heroUpgrade: 0, param: 200 } },
    item: { 1: item(1, 1, 0), 2: item(2, 1, 0), 70: item(70, 3, 99), 80: item(80, 2, 1) },
  });
  Object.assign(data.gd.player, { career: 1, level: 60 });
  data.gd.hero.career = 2;
});
const plain = (markup: string) =>
  runsOf(markup)
    .map((run) => run.text)
    .join('');

test.each([
  ['one a line', '1#19|36#15', {}, '生命：19\nMP：15'],
  ['two a line', '1#19|36#15|11#3', { perLine: 2 }, '生命：19MP：15\n攻速：3'],
  ['widened, wide characters counted twice', '1#19|36#15', { perLine: 2, padTo: 10 }, '生命：19  MP：15'],
  ['ranges, before everything else', '1#9|4#3|5#7', {}, '攻　　击：3-7\n生命：9'],
  ['an upper end that comes alone', '5#9', {}, '攻击：9'],
  ['shares and multiples', '12#150', { mult: 2 }, '暴击：3.00%'],
  ['the part of the career', '1#1&1#2&1#3', {}, '生命：1'],
  ['the part of the hero', '1#1&1#2&1#3', { isHero: true }, '生命：2'],
  ['with a base in brackets', '4#3|5#7|12#50', { baseText: '4#1|5#2' }, '攻　　击：3-7  [1-2]\n暴击：0.50%  [0.00%]'],
  ['large numbers in 万, rounded up', '1#10001', { inWan: true }, '生命：2万'],
  ['a share of the level for the hero', '61#50', { isHero: true }, '神力：50(25.00%)'],
  ['nothing that is hidden or unknown', '50#1|999#1', {}, ''],
  ['nothing at all', undefined, {}, ''],
])('attributes: %s', (_what, list, look, text) => expect(plain(CommonUtils.getAttr(list, look))).toBe(text));

test('values above the compared ones are green', () => {
  const colours = runsOf(CommonUtils.getAttr('1#5|11#5', { compareText: '1#4|11#5', showName: false })).map((run) =>
    Number(run.color ?? 0),
  );
  expect(colours.filter(Boolean)).toEqual([0x01f801, 0xe1dac0]);
});

test('lists of attributes are added and emptied', () => {
  expect(CommonUtils.getNewAttr(['1#5|4#1', undefined, '1#2'])).toBe('1#7|4#1');
  expect(CommonUtils.getZeroAttr('1#5|4#1')).toBe('1#0|4#0');
});

test('rewards: currencies and what stacks come first, summed, the highest id in front', () => {
  const rewards = [80, 2, 1, 70, 2, 80].map((itemId, n) => ({ itemId, count: n + 1 }));
  expect(CommonUtils.getItemList(rewards).map((cell) => [cell.itemId, cell.count])).toEqual([
    [70, 4],
    [2, 7],
    [1, 3],
    [80, 1],
    [80, 6],
  ]);
});

test('currencies have icons of their own, other items theirs', () => {
  expect(CommonUtils.getMoneyIcon(6)).toBe(CommonUtils.getMoneyIcon(2));
  expect(CommonUtils.getMoneyIcon(70)).toBe('item/icon70');
});

test.each([
  [1, 24, 0, true],
  [1, 23, 0, false],
  [5, 0, 188, true],
  [2, 0, 188, false],
])('instance button %i on a map of play %i and class %i', (button, mapType, cls, shown) => {
  data.cm.land({ mapPlay: { 9: { id: 9, mapType } } });
  Object.assign(data.gd.map, { curMapId: 9, config: { cls } });
  expect(CommonUtils.checkFuBenBtn(button)).toBe(shown);
});

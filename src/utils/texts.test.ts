import { expect, test } from 'vitest';
import { Html } from './Html.ts';
import { careerPart, pairs, priceAfter, splitNum } from './packed.ts';
import { ratio } from './ratio.ts';

test('packed texts', () => {
  expect(splitNum('3#0#12', '#', 1)).toEqual([3]);
  expect(splitNum(undefined, '#')).toEqual([]);
  expect(pairs('101#2&102#5')).toEqual([
    [101, 2],
    [102, 5],
  ]);
  expect(pairs('1#19|36#15', '|')).toEqual([
    [1, 19],
    [36, 15],
  ]);
  expect(careerPart('5#1|6#2&7#3', 2)).toBe('7#3');
  expect(careerPart('5#1|6#2', 3)).toBe('5#1|6#2');
  expect([0, 1, 2, 9].map((bought) => priceAfter('10#20#50', bought))).toEqual([10, 20, 50, 50]);
});
test('a ratio is never more than full and never NaN', () => {
  expect([ratio(1, 4), ratio(9, 4), ratio(3, 0), ratio(0, 0), ratio(-1, 4), ratio(Number.NaN, 4)]).toEqual([0.25, 1, 0, 0, 0, 0]);
});
test('short numbers are cut, not rounded up', () => {
  expect([9999, 10000, 19999, 123456789].map(Html.numToWan1)).toEqual(['9999', '1万', '1.9万', '1.2亿']);
});
test('marked-up texts become runs; everything but colour, size, underline and links stays text', () => {
  expect(
    Html.toEle('a<BR>b')
      .map((run) => run.text)
      .join(''),
  ).toBe('a\nb');
  expect(Html.toEle(undefined)).toEqual([]);
  expect(Html.toEle(Html.str('x', 'golden', true))).toEqual([{ text: 'x', color: 0xfcd132, underline: true }]);
  const named = Html.str('<u>甲</u> & 乙', 'golden');
  expect(Html.toEle(named)).toEqual([{ text: '<u>甲</u> & 乙', color: 0xfcd132 }]);
  expect(Html.toEle(Html.wrap(`与${named}`, 'plain'))).toEqual([expect.objectContaining({ text: '与' }), ...Html.toEle(named)]);
  expect(Html.toEle('<img src=x>')).toEqual([{ text: '<img src=x>' }]);
});

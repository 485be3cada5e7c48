import '../../test/renderer.ts';
import { type Graphics, Text, TextStyle } from 'pixi.js';
import { expect, test } from 'vitest';
import { escapeMarkup } from '../utils/markup.ts';
import { breakable, inkOf, linesOf, marksOf, markupOf, placesOf, type Run, runsOf, tagged } from './text.ts';

test.each<[string, Run[]]>([
  ['<font color="0xff0000">红</font>白', [{ text: '红', color: 0xff0000 }, { text: '白' }]],
  ["<font color='#01F801' size=20>大</font>", [{ text: '大', color: 0x01f801, size: 20 }]],
  [
    '<font color=16711680>a<u>b</u></font>',
    [
      { text: 'a', color: 0xff0000 },
      { text: 'b', color: 0xff0000, underline: true },
    ],
  ],
  ['一<BR>二<br/>三', [{ text: '一' }, { text: '\n' }, { text: '二' }, { text: '\n' }, { text: '三' }]],
  ["<a href='event:the list'>名单</a>", [{ text: '名单', link: 'the list' }]],
  ['1 < 2 <b>x</b> </u>', [{ text: '1 < 2 <b>x</b> ' }]],
  ['<font color="no colour">x</font>', [{ text: 'x' }]],
  ['&lt;br&gt; &amp;lt;', [{ text: '<br> &lt;' }]],
])('%s', (markup, runs) => expect(runsOf(markup)).toEqual(runs));

test.each(['<font color="0xff0000">红</font>', 'a & b', '&lt;', '<br>', '\'"'])(
  'what others wrote stays as written in markup: %s',
  (text) => expect(runsOf(`<font size="20">${escapeMarkup(text)}</font>`)).toEqual([{ text, size: 20 }]),
);

const draw = (runs: Run[], style = {}) => {
  const { text, tagStyles } = tagged(runs);
  return new Text({ text, style: new TextStyle({ fontSize: 20, fill: 0xffffff, tagStyles, ...style }) });
};
test.each(['<b>', '<constructor>', 'a < b > c', '</>', '<', '>', 'x\u0000\u0001,</\u0001>y'])(
  'drawn as written beside a coloured run: %s',
  (text) => {
    const [line] = linesOf(draw([{ text }, { text, color: 0xff0000 }, { text: '!' }]));
    const shown = text.replace(/\p{Cc}/gu, '');
    expect(line?.text).toBe(`${shown}${shown}!`);
  },
);

test('links and underlines lie under their words, on every line that they wrap to', () => {
  const runs = [{ text: '前面' }, { text: '很长的一个链接', link: 'go', underline: true }, { text: '后面' }];
  const view = draw(runs, { wordWrap: true, wordWrapWidth: 100, breakWords: true, lineHeight: 30 });
  const places = placesOf(view);
  expect(places.map(({ run, x, y }) => [run, Math.round(x / 20), Math.round(y / 30)])).toEqual([
    [1, 2, 0],
    [1, 0, 1],
  ]);
  const told: string[] = [];
  const marks = marksOf(view, runs, (name) => told.push(name));
  const [lines, , second] = marks?.children ?? [];
  expect((lines as Graphics).getLocalBounds().width).toBeCloseTo(100, -1);
  second?.emit('pointertap', { stopPropagation: () => {} } as never);
  expect(told).toEqual(['go']);
  expect(marksOf(draw([{ text: 'x' }]), [{ text: 'x' }], () => {})).toBeNull();
});

test.each([
  ['一二三四五六七', ['一二三四五', '六七']],
  ['一二三四五，六', ['一二三四', '五，六']],
  ['一二三1234567', ['一二三', '1234567']],
  ['ab 一二三四五六', ['ab 一二三', '四五六']],
  ['一二三四（五六', ['一二三四', '（五六']],
  ['一二三石魁·镇岳', ['一二三', '石魁·镇岳']],
])('%s breaks as a reader expects', (text, lines) =>
  expect(
    linesOf(draw([{ text: breakable(text) }], { wordWrap: true, wordWrapWidth: 100, breakWords: true })).map((line) => line.text.trim()),
  ).toEqual(lines),
);

test('letters of every colour can be read on every ground', () => {
  const light = (color: number) => {
    const [r = 0, g = 0, b = 0] = [16, 8, 0].map((shift) => {
      const part = ((color >> shift) & 255) / 255;
      return part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
    });
    return 0.2126 * r + 0.7152 * g + 0.0722 * b;
  };
  const asked = [
    ...[0x00ff00, 0x01f801, 0x39db15, 0x00ffff, 0x02afe8, 0xff00ff, 0xce1af5, 0xdb0bf3, 0xff4500, 0xe27d07, 0xff0000, 0xe70909],
    ...[0xeb0000, 0xb11010, 0xffe400, 0xebeb00, 0xfcd132, 0x3759bf, 0x007adf, 0x008800, 0x958d76, 0x766b62, 0xa38d70],
  ];
  const grounds = [0x43321f, 0x2c2118, 0x1d1611, 0x2b2118, 0x1b140f, 0x17110c];
  const faint = asked.filter((color) => grounds.some((ground) => (light(inkOf(color) as number) + 0.05) / (light(ground) + 0.05) < 4.5));
  expect(faint.map((color) => color.toString(16))).toEqual([]);
  expect(inkOf('#01f801')).toBe(inkOf(0x01f801));
});

test('markup of runs reads as the same runs', () => {
  const runs: Run[] = [
    { text: '<b> & "c" ' },
    { text: '红', color: 0xff0000, size: 20 },
    { text: '名单', link: 'the list', underline: true },
  ];
  expect(runsOf(markupOf(runs))).toEqual(runs);
});

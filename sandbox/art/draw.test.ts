// Pictures by name.
import { expect, it } from 'vitest';
import { ItemCol, ItemKind, type ItemRow } from '../../src/tables/items.ts';
import { sampleTables } from '../tables.ts';
import { divineIcons } from './divine.ts';
import { draw, paint, recipe } from './draw.ts';
import { isIcon } from './icons.ts';
import { lineIcons } from './lines.ts';
import { OWN } from './ownIcons.ts';
import { fixedIcons } from './topics.ts';

const { item, skill } = sampleTables();

it('has the icons that are asked for by hand', () => {
  const asked = [
    ...Object.values(item).map((row) => `${row?.[19] ?? ''}`.replace(/\.\d+$/, '')),
    ...Object.values(skill).map((row) => row?.icon),
  ];
  const within = Object.values(OWN).flatMap((parts) => parts.map(([shape]) => shape).filter((shape) => /^[a-z]/.test(shape)));
  expect([...asked, ...within, ...fixedIcons(), ...lineIcons(), ...divineIcons()].filter((name) => name && !isIcon(name))).toEqual([]);
});

it('gives nothing else the looks of money', () => {
  const looks = (row?: ItemRow) => `${row?.[ItemCol.icon]}`.replace(/\.\d+$/, '');
  const [gold, diamond, ingot] = [item[1], item[2], item[20]].map(looks);
  const others = Object.values(item).filter((row) => row?.[ItemCol.kind] !== ItemKind.currency);
  expect(others.filter((row) => [gold, diamond, ingot].includes(looks(row))).map((row) => row?.[ItemCol.name])).toEqual([]);
});

it.each([
  ['btn', 48, 36],
  ['ngrid_3', 60, 60],
  ['item/broadsword.3', 48, 48],
  ['skill/fireball', 48, 48],
  ['head/4005', 64, 64],
  ['something_nobody_drew', 48, 48],
  ['btn_something', 52, 52],
  ['btn_something-on', 52, 52],
  ['bg_something', 448, 272],
  ['hide_select_png', 24, 24],
])('draws %s', (name, width, height) => {
  const picture = draw(name);
  expect([picture.width, picture.height]).toEqual([width, height]);
  const { data } = picture.getContext('2d').getImageData(0, 0, width, height);
  expect(data.some((value) => value > 0)).toBe(true);
});

it('draws the same picture again, and twice as fine for sharp screens', () => {
  const pixels = () => paint(recipe('btn_something-on')).toBuffer('image/png');
  expect(pixels().equals(pixels())).toBe(true);
  expect(paint(recipe('btn_something-on'), 2).width).toBe(104);
});

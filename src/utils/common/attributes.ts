// Attribute lists, "id#value|id#value", and how they read.
import type { Colour } from '../../engine/inks.ts';
import { runsOf } from '../../engine/text.ts';
import { cm, gd } from '../../globals.ts';
import type { Label } from '../../kit/label.ts';
import { RANGES } from '../attributeRanges.ts';
import { Html } from '../Html.ts';
import { careerPart, type Pair, packPairs, pairs } from '../packed.ts';
import { getCol } from '../rules/wording.ts';

export type AttrLook = {
  /** Current values; false for those of the next level. */
  isCur?: boolean;
  nameColor?: Colour;
  valueColor?: Colour;
  perLine?: number;
  /** Widens every entry but the last of a line to so many characters. */
  padTo?: number;
  /** The hero's career counts. */
  isHero?: boolean;
  showName?: boolean;
  /** The last entry is drawn in gold. */
  lastLineSpecial?: boolean;
  withColon?: boolean;
  widePad?: boolean;
  mult?: number;
  /** Values above those of this list are drawn as improved, others as they are. */
  compareText?: string | undefined;
  /** Its values follow in square brackets. */
  baseText?: string | undefined;
  compactName?: boolean;
  wideName?: boolean;
  /** Values above ten thousand in 万, rounded up. */
  inWan?: boolean;
};
export type AttrLine = [name: string, value: string];

const rangeOf = (id: number) => RANGES.find(([min]) => min === id);
/** The lower end of a range, such as attack. */
export const isSpecialAttr = (id: number): boolean => rangeOf(id) !== undefined;
export const isSpecialAttrMax = (id: number): boolean => RANGES.some(([, max]) => max === id);
/** The upper end of a range stands in the line of the lower one, unless it comes alone. */
const toldWithLower = (id: number, ...lists: ReadonlyMap<number, number>[]): boolean =>
  RANGES.some(([min, max]) => max === id && lists.some((list) => list.has(min)));
export const getMaxAttrId = (id: number): number => rangeOf(id)?.[1] ?? 0;
export const getSpecialAttrName = (id: number): string => rangeOf(id)?.[2] ?? '';

/** Ranges come first, then life and mana, then the rest. */
const ORDER = [...RANGES.flatMap((range) => range.slice(0, 2) as number[]), 1, 36];
const place = (id: number) => (ORDER.includes(id) ? ORDER.indexOf(id) : ORDER.length + id);
export const getAttrIndex = (ids: readonly number[]): number[] => [...ids].sort((a, b) => place(a) - place(b));
export const getAttrMap = (attributes: string | undefined): Map<number, number> => new Map(pairs(attributes, '|'));

/** The part of a list that has one for each career. */
export const getAttributeBycareer = (attributes: string | undefined, career: number): string => careerPart(attributes, career);
export const getZeroAttr = (attributes: string | undefined, career = 0): string =>
  packPairs(
    pairs(career ? careerPart(attributes, career) : attributes, '|').map(([id]): Pair => [id, 0]),
    '|',
  );
/** One list with the values of equal attributes added. */
export function getNewAttr(lists: readonly (string | undefined)[]): string {
  const sum = new Map<number, number>();
  for (const list of lists) for (const [id, value] of pairs(list, '|')) sum.set(id, (sum.get(id) ?? 0) + value);
  return packPairs([...sum], '|');
}

const SPACE = '　';
const percent = (hundredths: number) => `${(hundredths / 100).toFixed(2)}%`;

/** The lines of an attribute list as name and value, both marked up. */
export function getZSAttr(attributes: string | undefined, look: AttrLook = {}, ownLines = true): AttrLine[] {
  const { isCur = true, isHero = false, mult = 1, lastLineSpecial = false, inWan = false, compareText, baseText } = look;
  const career = isHero ? gd.hero.career : gd.player.career;
  const mapOf = (text: string | undefined) => getAttrMap(careerPart(text, career));
  const values = mapOf(attributes);
  const bases = baseText ? mapOf(baseText) : null;
  const others = compareText ? mapOf(compareText) : null;
  const written = (value: number) => (inWan && value > 10000 ? `${Math.ceil(value / 10000)}万` : String(value));
  const bracket = (text: string) => (bases ? `  ${Html.str(`[${text}]`, getCol(184))}` : '');

  const lines: AttrLine[] = [];
  for (const [n, id] of getAttrIndex([...values.keys()]).entries()) {
    const row = cm.attribute_score[id];
    if (!row?.display || toldWithLower(id, values)) continue;
    const of = (map: Map<number, number> | null, key = id) => (map?.get(key) ?? 0) * mult;
    const value = of(values);
    const base = of(bases);
    const gold = lastLineSpecial && n === values.size - 1;
    let valueColor = look.valueColor ?? getCol(isCur ? 184 : 50);
    if (others) valueColor = getCol(value > of(others) ? 50 : 184);
    if (gold) valueColor = getCol(57);

    const max = getMaxAttrId(id);
    let name = nameOf(row.description, look, ownLines);
    let text: string;
    if (max && row.type === 1) {
      name = `${getSpecialAttrName(id)}：`;
      text = values.has(max)
        ? Html.str(`${written(value)}-${written(of(values, max))}`, valueColor) + bracket(`${written(base)}-${written(of(bases, max))}`)
        : Html.str(written(value), valueColor) + bracket(written(base));
    } else if (row.type === 1 || row.type === 3) {
      const whole = row.type === 3 && isHero ? cm.level[gd.player.level]?.param : 0;
      const share = whole ? `(${((value / whole) * 100).toFixed(2)}%)` : '';
      text = Html.str(written(value) + share, valueColor) + (whole ? '' : bracket(written(base)));
    } else text = Html.str(percent(value), valueColor) + bracket(percent(base));
    // The two letters are wider than the characters of the other names.
    name = name.replace('MP', "<font size='14.5'>MP</font>");
    lines.push([Html.wrap(name, gold ? getCol(57) : (look.nameColor ?? getCol(196))), text]);
  }
  return lines;
}
function nameOf(name: string, { compactName, wideName, withColon = true, widePad }: AttrLook, ownLines: boolean): string {
  if (compactName && ownLines) return `${SPACE}${name}：`;
  if (compactName) return (withColon ? SPACE.repeat(2) : '') + name + (widePad ? SPACE.repeat(6) : '');
  if (wideName) return SPACE + name + ' '.repeat(12);
  return name + (withColon && widePad ? ' '.repeat(8) : '：');
}

/** A wide character takes the room of two. */
const widthOf = (markup: string) => {
  const text = runsOf(markup)
    .map((run) => run.text)
    .join('');
  return text.length + (text.match(/[\u0391-\uffe5]/g)?.length ?? 0);
};
/** An attribute list as marked-up text. */
export function getAttr(attributes: string | undefined, look: AttrLook = {}): string {
  const { perLine = 1, padTo = 0, showName = true } = look;
  const entries = getZSAttr(attributes, look, false).map(([name, value]) => (showName ? name : '') + value);
  return entries
    .map((entry, n) => {
      if (n === entries.length - 1) return entry;
      return entry + ((n + 1) % perLine === 0 ? '\n' : ' '.repeat(Math.max(0, padTo - widthOf(entry))));
    })
    .join('');
}

/** The elements, which the tooltip of a piece lists apart. */
const ELEMENTS = new Set([63, 64, 65, 66]);
/** The attributes of a piece with what enhancements add in brackets, and its elements. */
export function getTipsAttr(
  base: string | undefined,
  bonuses: readonly (string | undefined)[],
  career: number,
): [basic: string, elements: string] {
  const own = getAttrMap(careerPart(base, career));
  const added = getAttrMap(getNewAttr(bonuses.map((list) => careerPart(list, career))));
  const line = (id: number): string => {
    const row = cm.attribute_score[id];
    if (!row?.display || toldWithLower(id, own, added)) return '';
    const max = getMaxAttrId(id);
    const write = (map: Map<number, number>) => {
      const value = map.get(id) ?? 0;
      if (max) return map.get(max) === value ? String(value) : `${value}-${map.get(max) ?? 0}`;
      return row.type === 1 || row.type === 3 ? String(value) : percent(value);
    };
    const [has, gets] = [own, added].map((map) => map.has(id) || map.has(max));
    const more = gets ? Html.str(has ? ` (+${write(added)})` : `+${write(added)}`, getCol(50)) : '';
    return `${max ? getSpecialAttrName(id) : row.description}${has ? `：${write(own)}` : ' '}${more}`;
  };
  const ids = getAttrIndex([...new Set([...own.keys(), ...added.keys()])]);
  const text = (wanted: boolean) =>
    ids
      .filter((id) => ELEMENTS.has(id) === wanted)
      .map(line)
      .filter(Boolean)
      .join('\n');
  return [text(false), text(true)];
}

/** One cost, "name owned/needed", coloured by whether it is enough. */
export const showCostInfo0 = (name: string, owned: number, needed: number, label: Label): void => {
  label.markup = `${name} ${Html.share(owned, needed)}`;
};

// Attribute lists, "id#value|id#value", and how they read.
import type { Label } from '../../kit/label.ts';
import { type Pair, packPairs, pairs } from '../packed.ts';

export type AttrLook = {
  /** Current values; false for those of the next level. */
  isCur?: boolean;
  nameColor?: number;
  valueColor?: number;
  perLine?: number;
  /** Pads every entry but the last of a line to this many characters. */
  padTo?: number;
  /** The hero's career and level count. */
  isHero?: boolean;
  showName?: boolean;
  lastLineSpecial?: boolean;
  withColon?: boolean;
  widePad?: boolean;
  mult?: number;
  /** Values above this list's are drawn as improved. */
  compareText?: string;
  /** Its values follow in brackets. */
  baseText?: string;
  compactName?: boolean;
  wideName?: boolean;
  inWan?: boolean;
};
export type AttrLine = [name: string, value: string];

/** The lines of an attribute list as name and value, both marked up. */
export const getZSAttr = (_attributes: string | undefined, _look: AttrLook = {}): AttrLine[] => [];
/** An attribute list as marked-up text. */
export const getAttr = (attributes: string | undefined, look: AttrLook = {}): string =>
  getZSAttr(attributes, look)
    .map((line) => line.join(''))
    .join('\n');

/** The part of a list that has one for each career. */
export const getAttributeBycareer = (attributes: string, career: number): string => {
  const parts = attributes.split('&');
  return parts[career - 1] ?? parts[0] ?? '';
};
export const getAttrMap = (attributes: string | undefined): Map<number, number> => new Map(pairs(attributes, '|'));
/** The ids in the order in which they are shown. */
export const getAttrIndex = (ids: readonly number[]): number[] => [...ids].sort((a, b) => a - b);
export const getZeroAttr = (attributes: string | undefined): string =>
  packPairs(
    pairs(attributes, '|').map(([id]): Pair => [id, 0]),
    '|',
  );
/** One list with the values of equal attributes added. */
export function getNewAttr(lists: readonly (string | undefined)[]): string {
  const sum = new Map<number, number>();
  for (const list of lists) for (const [id, value] of pairs(list, '|')) sum.set(id, (sum.get(id) ?? 0) + value);
  return packPairs([...sum], '|');
}

/** Attributes that are the lower half of a range, with the upper half and the name of both. */
const RANGES: Record<number, { max: number; name: string }> = {};
export const isSpecialAttr = (id: number): boolean => id in RANGES;
export const isSpecialAttrMax = (id: number): boolean => Object.values(RANGES).some(({ max }) => max === id);
export const getMaxAttrId = (id: number): number => RANGES[id]?.max ?? 0;
export const getSpecialAttrName = (id: number): string => RANGES[id]?.name ?? '';

/** Strips behind the lines of a label, and icons at the end of the marked ones. */
export const createAttrBgi = (
  _label: Label,
  _source: string,
  _look: {
    wide?: boolean;
    withIcon?: boolean;
    iconSource?: string;
    dx?: number;
    lineFlags?: boolean[];
    keep?: number;
    height?: number;
  } = {},
): void => {};
/** An icon before every line of a label. */
export const createTxtIcon = (_label: Label, _icon: string, _dy = 0, _dx = 20): void => {};
/** One cost, "name owned/needed", coloured by whether it is enough. */
export const showCostInfo0 = (name: string, owned: number, needed: number, label: Label): void => {
  label.text = `${name} ${owned}/${needed}`;
};

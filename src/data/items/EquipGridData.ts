// A worn piece, and where its slot stands in the pages that lay slots out.
import { GridData } from './GridData.ts';

/** The ten main slots as their page shows them; other families are the same page, further up. */
const MAIN = [1, 4, 5, 8, 3, 10, 2, 9, 7, 6];
const above = (base: number) => MAIN.map((slot) => base + slot);
const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);

/** Server slots by family and position. */
const FAMILIES: Record<number, readonly number[]> = {
  1: MAIN,
  2: above(30),
  3: above(10),
  5: [...above(120), 131, 132],
  6: range(145, 152),
  7: above(170),
  8: above(180),
  9: above(190),
  10: above(200),
};
/** Slots that stand at their own number. */
const KEPT: Record<number, readonly number[]> = { 1: range(401, 406), 4: range(45, 48) };

const POSITIONS = new Map(Object.values(FAMILIES).flatMap((slots) => slots.map((slot, at) => [slot, at] as const)));

export class EquipGridData extends GridData {
  /** 0 when the family has no such position. */
  static getServerIndexByClientIndex(position: number, family: number): number {
    return FAMILIES[family]?.[position] ?? (KEPT[family]?.includes(position) ? position : 0);
  }
  static getClientIndexByServerIndex(slot: number): number {
    return POSITIONS.get(slot) ?? slot;
  }
}

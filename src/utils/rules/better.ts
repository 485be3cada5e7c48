// Whether a piece beats what somebody wears: nothing that goes by itself or in bulk may take it.
import { ItemCol, ItemKind, type ItemRow } from '../../tables/items.ts';
import type { AttributeScoreRow } from '../../tables/rules.ts';
import type { Table } from '../../tables/tables.ts';

export type Rolled = { attributeType?: readonly number[] | null; attributeValue?: readonly number[] | null } | null | undefined;
/** Rings and bracelets are worn in pairs. */
export const PARTNER: Record<number, number> = { 2: 9, 3: 10 };

const scoreOf = (scores: Table<AttributeScoreRow>, rolled: Rolled): number =>
  (rolled?.attributeType ?? []).reduce((sum, id, i) => sum + (rolled?.attributeValue?.[i] ?? 0) * (scores[id]?.score ?? 0), 0);
/** A piece with what was rolled on it. */
export const powerOf = (scores: Table<AttributeScoreRow>, row: ItemRow | undefined, ...rolled: readonly Rolled[]): number =>
  rolled.reduce((sum, one) => sum + scoreOf(scores, one), row?.[ItemCol.power] ?? 0);

/** Of a pair the weaker piece. */
export function powerToBeat(slot: number, powerAt: (slot: number) => number): number {
  const partner = PARTNER[slot];
  return partner ? Math.min(powerAt(slot), powerAt(partner)) : powerAt(slot);
}
export type Wearer = { career: number; sex: number; powerAt: (slot: number) => number };
export function isBetterFor(row: ItemRow, { career, sex, powerAt }: Wearer): boolean {
  const { [ItemCol.sex]: itsSex, [ItemCol.power]: power = 0, [ItemCol.slot]: slot = 0 } = row;
  const careers = [row[ItemCol.career], row[ItemCol.attributeCareer]];
  const suits = careers.every((one) => !one || one === career) && (!itsSex || itsSex === sex);
  return row[ItemCol.kind] === ItemKind.equipment && suits && power > powerToBeat(slot, powerAt);
}

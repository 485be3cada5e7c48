import type { ResolveRow } from '../../../src/tables/items.ts';
import type { Rows } from '../../tables.ts';
import { books } from '../books.ts';
import { SOUL, STARDUST, warriors } from '../warriors.ts';

/** Essence of devouring. */
const ESSENCE = 93415;
const rowsOf = (name: string, type: number, things: readonly (readonly [itemid: number, harvest: string])[]): Record<number, ResolveRow> =>
  Object.fromEntries(things.map(([itemid, harvest], at) => [at + 1, { itemid, type, harvest, ...(!at && { name }) }]));
const cards = (name: string, type: number, quality: number, dust: number) =>
  rowsOf(
    name,
    type,
    warriors.flatMap((card) => (card.quality === quality ? [[card.id, `${STARDUST}#${dust}&${SOUL}#${dust * 100}`] as const] : [])),
  );

/** Spare cards by their quality, and books of war skills. */
export const rows: Rows<'resolve'> = {
  17: cards('勇将', 17, 60, 2),
  18: cards('名将', 18, 61, 5),
  19: cards('神将', 19, 62, 10),
  21: rowsOf(
    '战技',
    21,
    books.map(({ id, lv }) => [id, `${ESSENCE}#${3 * lv}`] as const),
  ),
};

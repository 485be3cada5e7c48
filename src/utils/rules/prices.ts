// What purchases cost and what they are paid with, for the player and for the server.
import { ItemCol, type ItemRow } from '../../tables/items.ts';
import { LimitKind, type StoreRow } from '../../tables/shops.ts';
import { type Pair, pairs, priceAfter, splitNum } from '../packed.ts';

/** When the day's last purchase is made, this share stays; where the row names fewer, its last one does. */
const LAST_SHARE = 4;

function nextPrice({ price, singleLimit }: StoreRow, bought: number): number {
  const [kind, most, ...shares] = splitNum(singleLimit, '#');
  const full = priceAfter(price, bought);
  return kind === LimitKind.discount ? (full * (shares[bought === most ? LAST_SHARE : bought] ?? shares.at(-1) ?? 100)) / 100 : full;
}
/** Of so many more, after `bought` of today. */
export function priceOf(row: StoreRow, count: number, bought = 0): number {
  const goesByCount = String(row.price).includes('#') || row.singleLimit?.startsWith(`${LimitKind.discount}#`);
  if (!goesByCount) return count * Number(row.price);
  let sum = 0;
  for (let i = 0; i < count; i++) sum += nextPrice(row, bought + i);
  return sum;
}

/** Of each currency that has one its bound form: both pay, that one first, whichever of the two a price names. */
export const BOUND: Readonly<Record<number, number>> = { 1: 499, 2: 6, 20: 41 };
const OPEN = Object.fromEntries(Object.entries(BOUND).map(([open, bound]) => [bound, Number(open)]));
/** Any other item is its own. */
export const openForm = (itemId: number): number => OPEN[itemId] ?? itemId;

const GOLD = 1;
/** What the cloud trader gives for one: what it yields when it is recycled, else gold by its quality. */
export function traderPrice(row: ItemRow | undefined): Pair[] {
  const yields = pairs(row?.[ItemCol.recycleYield]);
  return yields.length ? yields : [[GOLD, 20 * (1 + (row?.[ItemCol.quality] ?? 0))]];
}

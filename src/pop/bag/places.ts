// What lies at each place of the bag, page by page.
import type { Cell } from '../../controls/BagEquipRender.ts';
import type { GridData } from '../../data/items/GridData.ts';
import type { ItemRecord } from '../../data/items/records.ts';
import { gd } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';

/** Cells of a page. */
export const PAGE = 48;
const BAG = 2;
const LOOK = { from: BAG, hidebg: true } as const;
const EMPTY: Cell = { selectedHover: true, isNull: true };
const RESERVED: Cell = { handItem: true };
const LOCKED: Cell = { bagSuo: true };

/** The last usable places stand for what lies on the quick-use bar; this is the first of them. */
export const firstReserved = (): number => gd.bag.maxItemGridCount - Object.keys(gd.bag.handItems).length;
export const isReserved = (place: number): boolean => place >= firstReserved() && place < gd.bag.maxItemGridCount;

/** A piece as the bag shows it; nothing when all of it is offered in a trade. */
function shown(record: ItemRecord): Partial<GridData> | null {
  const lid = record.lid.toString();
  const count = record.count - (gd.bag.myTradeItemByLid[lid]?.count ?? 0);
  if (count <= 0 || lid in gd.mingwen.recycleListArr) return null;
  return Object.assign(gd.forge.cloneEquip(record), LOOK, { count, showRed: true, selected: lid in gd.bag.recycleLids });
}
export function bagPage(page: number): Cell[] {
  const items = new Map(Object.values(gd.bag.bagDic).map((record) => [record.gridIndex, record]));
  return Array.from({ length: PAGE }, (_, at) => {
    const place = page * PAGE + at;
    const record = items.get(place);
    if (place >= gd.bag.maxItemGridCount) return LOCKED;
    return (record && shown(record)) ?? (isReserved(place) ? RESERVED : EMPTY);
  });
}
export function inscriptionPage(): Cell[] {
  const all = new Map(Object.values(gd.bag.MingWenDic).map((one) => [one.gridIndex, one]));
  return Array.from({ length: PAGE }, (_, place) => {
    const one = all.get(place);
    return one ? Object.assign(gd.forge.cloneEquip(one), LOOK, { selected: one.lid.toString() in gd.mingwen.recycleListArr }) : EMPTY;
  });
}

/** Items that came to lie at reserved places, each with the highest place that is free for it. */
export function stranded(): { lid: Long; to: number }[] {
  const taken = new Set(Object.values(gd.bag.bagDic).map((record) => record.gridIndex));
  const free = Array.from({ length: Math.max(0, firstReserved()) }, (_, place) => place).filter((place) => !taken.has(place));
  return Object.values(gd.bag.bagDic)
    .filter((record) => isReserved(record.gridIndex))
    .flatMap(({ lid }) => {
      const to = free.pop();
      return to === undefined ? [] : [{ lid, to }];
    });
}

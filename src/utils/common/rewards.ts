// Icons of currencies and lists of rewards.
import type { ItemGridData } from '../../data/items/GridData.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { assign } from '../../engine/assign.ts';
import { cm } from '../../globals.ts';
import type { Collection } from '../../kit/collection.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { ItemCol, ItemKind, type ItemRow } from '../../tables/items.ts';

const MONEY: Record<number, string> = {
  1: 'bag_7',
  499: 'bag_7',
  2: 'c_zuanshi1',
  6: 'c_zuanshi1',
  3: 'img_bossjifen_png',
  7: 'img_banggong_png',
  13: 'ryzc_zhi',
  14: 'ryzc_jf',
  20: 'c_mifashi1',
  26: 'img_xbj_png',
  41: 'c_chuanqibi1',
  69: 'equipicon_png',
  3024353: 'icon_xyzx',
};
export const getMoneyIcon = (itemId: number): string => MONEY[itemId] ?? ResUrl.url(cm.item[itemId]?.[ItemCol.icon] ?? itemId, 8);

export type Reward = Pick<ItemGridData, 'bestAttBean' | 'jiPinBean'> & { itemId: number; count: number };
const stacks = (row: ItemRow | undefined) =>
  row?.[ItemCol.kind] === ItemKind.currency || (row?.[ItemCol.kind] === ItemKind.item && (row[ItemCol.stack] ?? 0) > 1);

/** Currencies and what stacks are summed and come first, the highest id in front; everything else is a cell of its own. */
export function getItemList(rewards: readonly Reward[]): ItemGridData[] {
  const sums = new Map<number, number>();
  const single: ItemGridData[] = [];
  for (const { itemId, count, bestAttBean, jiPinBean } of rewards) {
    if (stacks(cm.item[itemId])) sums.set(itemId, (sums.get(itemId) ?? 0) + count);
    else single.push(assign(GridFactory.createItemGridVo(itemId, undefined, count), { bestAttBean, jiPinBean }));
  }
  const summed = [...sums].sort(([a], [b]) => b - a).map(([id, count]) => GridFactory.createItemGridVo(id, undefined, count));
  return [...summed, ...single];
}
export const showItemList = (list: Collection<ItemGridData>, rewards: readonly Reward[]): void => {
  list.replaceAll(getItemList(rewards));
};

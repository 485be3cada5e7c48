import type { ItemGridData } from '../data/items/GridData.ts';
import { cm } from '../globals.ts';
import { ItemCol } from '../tables/items.ts';
import { Html } from '../utils/Html.ts';

/** The bare name. */
export const itemText = (itemId: number): string => cm.item[itemId]?.[ItemCol.name] ?? '';
export function itemName(itemId: number | undefined): { text: string; color: number } {
  const row = cm.item[itemId ?? 0];
  return { text: row?.[ItemCol.name] ?? '', color: Html.ofQuality(row?.[ItemCol.quality]) };
}
/** Of a pack all that it holds. */
export function packName(items: readonly ItemGridData[]): { text: string; color: number } {
  const [{ itemId } = { itemId: 0 }] = items;
  if (items.length < 2) return itemName(itemId);
  return { ...itemName(itemId), text: items.map((item) => `${itemText(item.itemId ?? 0)}×${item.count}`).join('、') };
}
export function itemMarkup(itemId: number): string {
  const { text, color } = itemName(itemId);
  return Html.str(text, color);
}

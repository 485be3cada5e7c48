// The categories in which things on offer are looked through: everything, the player's career, jewellery, materials, the rest.
import type { Product } from '../../data/PaimaiData.ts';
import { cm, gd } from '../../globals.ts';
import { ItemCol, ItemKind } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { Logic } from '../../utils/Logic.ts';

const [ALL, JEWELLERY, MATERIALS, REST] = [0, 7, 8, 9];
const NAMES: Record<number, string> = { [ALL]: '全部', [JEWELLERY]: '饰品', [MATERIALS]: '道具', [REST]: '其他' };
/** The ordinary slots end there. */
const LAST_SLOT = 10;

export type Category = { id: number; name: string };
export function categories(): Category[] {
  const wanted = new Map(
    (cm.global[GlobalId.auctionCategories]?.value ?? '').split('&').map((pair) => pair.split('#') as [string, string]),
  );
  const { career } = gd.player;
  const open = [career, JEWELLERY, MATERIALS, REST].filter((id) => Logic.checkCondition(wanted.get(String(id))));
  return [ALL, ...open].map((id) => ({ id, name: NAMES[id] ?? Logic.getCareerName(id) }));
}
export function isIn({ itemBean }: Product, category: number): boolean {
  const row = cm.item[itemBean?.itemId ?? 0];
  if (category === ALL || !row) return category === ALL;
  if (row[ItemCol.kind] !== ItemKind.equipment) return category === MATERIALS;
  const career = row[ItemCol.career];
  return category === (career || ((row[ItemCol.slot] ?? 0) > LAST_SLOT ? REST : JEWELLERY));
}

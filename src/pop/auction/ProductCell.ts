// The cell of something on offer: an arrow tells that it would be better than what player or hero wears.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { isBetter } from '../../controls/RealBagEquipRender.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { Extra, extraOf } from '../../data/items/records.ts';
import type { Product } from '../../data/PaimaiData.ts';
import { cm } from '../../globals.ts';
import { partOf } from '../../kit/skin.ts';
import { ItemCol, ItemKind } from '../../tables/items.ts';
import { Html } from '../../utils/Html.ts';

export class ProductCell extends BagEquipRender {
  protected override dataChanged(): void {
    super.dataChanged();
    const { data } = this;
    const row = data?.config;
    const better = row?.[ItemCol.kind] === ItemKind.equipment && !!row[ItemCol.slot] && isBetter(data ?? {});
    this.draw('powerChange', better ? 'c_bg17' : '');
  }
}
export const productCell = partOf(ProductCell);

/** `from` says where its tooltip is asked for. */
export const gridOf = ({ itemBean }: Product, from = 23) => GridFactory.getEquipGrid(itemBean, from);
/** With what was built into it, in the colour of its quality. */
export function productName({ itemBean }: Product): { text: string; color: number } {
  const row = cm.item[itemBean?.itemId ?? 0];
  const extra = (kind: number) => extraOf(itemBean?.extraType, itemBean?.extraValue, kind);
  const enchant = cm.mohun[extra(Extra.enchant)]?.name ?? '';
  const arm = cm.star[extra(Extra.starArm)]?.name ?? '';
  return {
    text: `${enchant}${row?.[ItemCol.name] ?? ''}${arm}`,
    color: Html.ofQuality(row?.[ItemCol.quality]),
  };
}

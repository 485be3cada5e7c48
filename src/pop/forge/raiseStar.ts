// The request for one more star, and what of its price the bag lacks.
import type { Piece } from '../../controls/pieces/PieceRow.ts';
import { ForgeData } from '../../data/ForgeData.ts';
import { assign } from '../../engine/assign.ts';
import { cm, gd, net } from '../../globals.ts';
import { Long } from '../../net/Long.ts';
import { ItemCol, ItemKind } from '../../tables/items.ts';
import { pairs } from '../../utils/packed.ts';

export type Attempt = { equip: Piece; type: number; heroType: number };

/** Material that must be bought first; currencies can't be. */
export function missing(cost: string | undefined): { itemId: number; count: number } | undefined {
  const lacks = pairs(cost).map(([itemId, count]) => ({ itemId, count: count - gd.bag.getCount(itemId, { merge: true }) }));
  return lacks.find(({ itemId, count }) => count > 0 && cm.item[itemId]?.[ItemCol.kind] !== ItemKind.currency);
}
/** A chance that was bought is spent by it. */
export function raiseStar({ equip, type, heroType }: Attempt, buys = gd.player.autoBuyQStarNum): void {
  const { lid = Long.Zero, index = 0 } = equip;
  const { QStarBuyGailv: raised, QStarBuyGailvSelectNum: units } = gd.bag;
  const slot = type === ForgeData.PAGE_EQUIPPED ? index : 0;
  net.EquipModel.ins().raiseStar(lid, type - 1, buys, slot, raised, units, heroType);
  clearBuynum();
}
export function clearBuynum(): void {
  assign(gd.bag, { QStarBuyGailvLock: 0, QStarBuyGailvSelectNum: 0, QStarBuyGailv: false, QStarSelectItem: [] });
}

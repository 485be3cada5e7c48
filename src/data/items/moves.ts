// Items that leave the bag one by one: into the warehouse and back, into a trade, onto the ground.
import { gd, ncm, net, uim } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';

/** What the quantity dialog asks about more than one piece for. */
const Mode = { store: 1, takeOut: 2, giveUp: 3 } as const;
const ask = (mode: number, itemId: number, lid: Long, place: number, count: number): void =>
  void uim.show(UIType.itemQuantity, new UIData(mode, [itemId, lid, place, count]));

/** Place −1 lets the server choose. */
export function storageIn(itemId: number, lid: Long, place: number, count: number): void {
  if (count > 1) ask(Mode.store, itemId, lid, place, count);
  else {
    gd.bag.updatecck(lid);
    net.BagModel.ins().takeOut(lid, place, count);
  }
}
export function storageOut(itemId: number, lid: Long, place: number, count: number): void {
  if (count > 1) ask(Mode.takeOut, itemId, lid, place, count);
  else net.BagModel.ins().store(lid, place, count);
}
export function sendReqTradeItem(lid: Long | undefined, itemId: number, count: number): void {
  if (!lid) return;
  if (gd.insure.isInsureEquip(lid)) ncm.err('保险状态的装备无法交易');
  else net.BagModel.ins().offer(lid, itemId, count);
}
export function sendReqGiveUpItem(itemId: number, lid: Long, count: number): void {
  if (gd.insure.isInsureEquip(lid)) ncm.err('保险状态的装备无法丢弃');
  else if (count > 1) ask(Mode.giveUp, itemId, lid, -1, count);
  else {
    gd.bag.updatecck(lid);
    net.MapModel.ins().drop(lid, count);
  }
}

// How to get an item: who sells it, and where it is earned.
import { itemName } from '../controls/itemName.ts';
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { cm, gd, mStage, net, zorlGame } from '../globals.ts';
import { skinned } from '../kit/skinned.ts';
import { ItemCol } from '../tables/items.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { ZWayGetDialogSkin } from './ZWayGetDialog.skin.ts';

const GAP = 16;
/** What was bought has arrived, or changed. */
const SHOP_CHANGES = new Set<Note>(['purchaseArrived', 'purchase']);
const BAG_CHANGES = new Set<Note>(['bag', 'currencies']);

export class ZWayGetDialog extends skinned(PopUpBase, ZWayGetDialogSkin) {
  private storeIds: number[] = [];

  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.store, gd.bag);
    const itemId = this.opd.num(0) ?? 0;
    const item = cm.item[itemId];
    this.cell.data = { itemId, count: 1 };
    assign(this.txt_name, itemName(itemId));
    this.txt_desc.markup = item?.[ItemCol.description];
    const ways = cm.wayGeter[item?.[ItemCol.ways] ?? 0];
    this.storeIds = splitNum(ways?.storeId, '#').filter((id) => cm.store[id]);
    for (const id of this.storeIds) net.StoreModel.ins().askOffer(id);
    this.updateBuys();
    this.list_way.items = Logic.getWayVos(ways);
    this.layOut();
  }
  override update(id: Note): void {
    if (SHOP_CHANGES.has(id) || BAG_CHANGES.has(id)) this.updateBuys();
  }
  private updateBuys(): void {
    this.list_buy.items = this.storeIds.map((storeId) => ({ storeId }));
  }
  private layOut(): void {
    const { grp_itemInfo, grp_buyInfo, grp_wayInfo, txt_none, topBg } = this;
    grp_buyInfo.visible = this.list_buy.items.length > 0;
    grp_wayInfo.visible = this.list_way.items.length > 0;
    txt_none.visible = !grp_buyInfo.visible && !grp_wayInfo.visible;
    let y = grp_itemInfo.y + grp_itemInfo.height + GAP;
    for (const part of [grp_buyInfo, grp_wayInfo, txt_none]) {
      if (!part.visible) continue;
      part.y = y;
      y += part.height + GAP;
    }
    this.height = topBg.height = y + 8;
    this.onResize(mStage.stageWidth, zorlGame.getStageHeight());
  }
}

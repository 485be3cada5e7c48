// The quick-use bar: what lies on it is used with one tap. It shows when something does, or while an item is carried that could.
import { DragCell } from '../controls/DragCell.ts';
import type { GridData } from '../data/items/GridData.ts';
import type { Note } from '../data/notifications.ts';
import { assign } from '../engine/assign.ts';
import { cm, gd, net, uim } from '../globals.ts';
import { list, skin } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { Capability } from '../shell/Capability.ts';
import { Drag } from '../shell/GameEventCenter.ts';
import { ItemCol } from '../tables/items.ts';
import type { DraggedItem, Drop } from '../ui/DragManager.ts';
import { UIBase } from '../ui/UIBase.ts';
import { UIType } from '../ui/uiTypes.ts';
import { lift } from './lift.ts';
import { place } from './places.ts';

const From = { bag: 2, bar: 7 } as const;
const ITEM = 2;
const CELL = 45;
const GAP = 6;

export const isUsable = (one: Drop['targetData']): one is DraggedItem => one.type === ITEM && !!cm.item[one.id ?? 0]?.[ItemCol.useType];

class HandItemCell extends DragCell {
  protected override readonly shrink = CELL / 60;

  protected override mayDrag(): boolean {
    return true;
  }
  protected override doMobileTouch(): void {
    if (this.data?.itemId) gd.bag.useItem(this.data as GridData);
  }
}
const HandItemsSkin = skin({ width: 5 * CELL + 4 * GAP, height: CELL }, { list_handItems: list(HandItemCell, { columns: 5, gap: GAP }) });

export class HandItems extends skinned(UIBase, HandItemsSkin) {
  private isAwaiting = false;
  /** Back to its place on the main screen. */
  private settle = () => {};

  protected override myCreated(): void {
    this.listen(...Object.values(Drag));
  }
  protected override refr(): void {
    this.bindSubject(gd.bag, gd.player);
    this.updateHandItems();
  }
  override update(id: Note, payload?: unknown): void {
    if ((id === 'bag' && payload) || id === 'buffTimes') this.updateHandItems();
  }
  private updateHandItems(): void {
    const { handItems, handItemCount, handItemGridStartIndex: start } = gd.bag;
    const cells = Array.from({ length: handItemCount }, (_, i) => {
      const record = handItems[start + i];
      return record ? assign(gd.forge.cloneEquip(record), { from: From.bar }) : { isNull: true, from: From.bar };
    });
    // Empty places show only while something is carried there; the others stand at the end that is farther from the fight.
    this.list_handItems.items = this.isAwaiting ? cells : cells.filter((cell) => !('isNull' in cell));
    this.list_handItems.x = Capability.mobileUI ? 0 : this.width - this.list_handItems.contentWidth;
    this.visible = this.isAwaiting || Object.keys(handItems).length > 0;
  }
  override centerEventHandler(id: number, payload?: unknown): void {
    super.centerEventHandler(id, payload);
    if (id === Drag.dropped) this.dropped(payload as Drop);
    if (id !== Drag.begins && id !== Drag.ends) return;
    const { targetData, from } = payload as Drop;
    this.isAwaiting = id === Drag.begins && isUsable(targetData) && from === From.bag;
    this.updateHandItems();
    this.settle();
    this.settle = () => {};
    const bag = uim.getUI(UIType.bag);
    if (!this.isAwaiting || !bag || Capability.mobileUI) return;
    this.settle = lift(this);
    this.position.set(bag.x + (bag.width - this.width) / 2, Math.max(0, bag.y - this.height - 3));
  }
  private dropped({ over, targetData, from }: Drop): void {
    if (!(over instanceof HandItemCell) || !isUsable(targetData) || !targetData.lid) return;
    if (from === From.bag || from === From.bar) net.BagModel.ins().move(targetData.lid, gd.bag.handItemGridStartIndex + over.itemIndex);
  }
  override onResize(): void {
    this.position.copyFrom(place('handItems'));
  }
}

// Asks how many pieces of a stack an action takes, and does it.
import { itemName } from '../../controls/itemName.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { assign } from '../../engine/assign.ts';
import { TP } from '../../engine/touch.ts';
import { skinned } from '../../kit/skinned.ts';
import type { Long } from '../../net/Long.ts';
import { PopUpBase } from '../../ui/PopUpBase.ts';
import { BagItemHandldeDialogSkin } from './BagItemHandldeDialog.skin.ts';
import { HANDLINGS, type Stack } from './handlings.ts';

export class BagItemHandldeDialog extends skinned(PopUpBase, BagItemHandldeDialogSkin) {
  protected override modal = true;
  private stack: Stack | null = null;

  protected override myCreated(): void {
    super.myCreated();
    this.btn_cancel.on(TP, () => this.closeUI());
    this.btn_agree.on(TP, () => this.agree());
  }
  /** `opd`: what is done, and the item, its instance, a place, how many there are. */
  protected override refr(): void {
    super.refr();
    const [itemId, lid, place, most] = this.opd.args[0] as [number, Long, number | undefined, number];
    this.stack = { itemId, lid, place: place ?? -1, most };
    this.cell.data = GridFactory.createItemGridVo(itemId, lid, most);
    assign(this.txt_name, itemName(itemId));
    const { button, prompt, all } = this.handling;
    this.btn_agree.label = button;
    this.txt_0.text = prompt;
    this.count.max = most;
    this.count.value = all ? most : 1;
  }
  private get handling() {
    return HANDLINGS[Number(this.opd.data) as keyof typeof HANDLINGS];
  }
  /** The stack may have become smaller while the player was thinking. */
  private agree(): void {
    const { stack, handling } = this;
    const left = stack ? handling.owned(stack) : 0;
    if (stack && left > 0) handling.run(stack, Math.min(this.count.value, left));
    this.closeUI();
  }
}

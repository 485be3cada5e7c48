// A cell whose item can be dragged elsewhere: on the touch layout by moving it, on the desktop also with one click there and one here.
import type { GridData } from '../data/items/GridData.ts';
import { TP } from '../engine/touch.ts';
import { clock, dragManager } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { Capability } from '../shell/Capability.ts';
import { onDrag } from '../ui/finger.ts';
import { actsAtOnce } from '../ui/tapRule.ts';
import { BagEquipRender } from './BagEquipRender.ts';

/** The icon comes back so long after a drag, when the server has had time to move the item. */
const BACK = 150;

export abstract class DragCell extends BagEquipRender {
  private back = 0;
  /** What is carried away from here: its icon stays hidden, whatever is told of the item meanwhile. */
  private carried: Long | undefined;

  protected abstract mayDrag(item: Partial<GridData>): boolean;
  protected override createChildren(): void {
    super.createChildren();
    onDrag(this, () => {
      // What an earlier click has picked up stays where it was.
      if (!Capability.mobileUI) dragManager.stopEvent();
      this.drag();
    });
    if (!Capability.mobileUI) this.on(TP, () => actsAtOnce() || this.drag());
  }
  protected override dataChanged(): void {
    super.dataChanged();
    if (!this.carried || !this.data?.lid?.equals(this.carried)) this.clearMouseUp();
  }
  private drag(): void {
    const { data } = this;
    if (!data?.config || data.isNull || dragManager._touchStatus || dragManager.isSpent || !this.mayDrag(data)) return;
    const { heroType, itemId: id, lid, count, index, from = 0 } = data;
    this.outs();
    dragManager.on(this, { type: 2, heroType, id, lid, count, index }, from, this.icon.source);
    clock.clear(this.back);
    this.carried = lid;
    this.icon.visible = false;
  }
  /** Shows the icon again; `restore` waits for the end of a drag. */
  clearMouseUp(restore = false): void {
    clock.clear(this.back);
    if (restore) this.back = this.after(BACK, () => this.clearMouseUp());
    else {
      this.carried = undefined;
      this.icon.visible = true;
    }
  }
}

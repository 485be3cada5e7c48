// How often one thing is done: the common part of the dialogs for using, compounding, taking apart and exchanging.
import type { Cell } from '../controls/BagEquipRender.ts';
import { itemCell } from '../controls/cells.ts';
import { itemName } from '../controls/itemName.ts';
import { quantity } from '../controls/Quantity.ts';
import { assign } from '../engine/assign.ts';
import { TP } from '../engine/touch.ts';
import { cm } from '../globals.ts';
import { button, label, slider } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { ItemCol, ItemKind } from '../tables/items.ts';
import { PopUpBase } from '../ui/PopUpBase.ts';
import { popSkin } from '../ui/popSkin.ts';
import { ratio } from '../utils/ratio.ts';

/** The slider has no more steps than this. */
const STEPS = 100;

export const BatchItemSkin = popSkin(
  { width: 400, height: 288 },
  {
    cell: itemCell({ x: 48, y: 64 }),
    txt_desc: label('', { x: 124, y: 70, width: 236, size: 18 }),
    txt_most: label('', { x: 124, y: 98, width: 236, size: 14, color: 'quiet' }),
    count: quantity({ x: 70, y: 142 }),
    hslider: slider({ x: 78, y: 190, width: 244, height: 24 }),
    btn_sure: button('', { main: true, x: 140, y: 234 }),
  },
);

export abstract class BatchDialog extends skinned(PopUpBase, BatchItemSkin) {
  protected override modal = true;
  protected abstract readonly texts: { title: string; button: string };
  /** Begins with all of it, unless it is equipment; else with one. */
  protected readonly beginsWithAll: boolean = false;
  /** What it is about. */
  protected abstract get item(): Cell;
  protected abstract readonly most: number;
  protected abstract run(count: number): void;

  protected override myCreated(): void {
    super.myCreated();
    this.txt_title.text = this.texts.title;
    this.btn_sure.label = this.texts.button;
    this.btn_sure.on(TP, () => this.run(this.count.value));
    this.count.change.on(() => this.follow());
    this.count.txt_input.change.on(() => this.follow());
    this.hslider.change.on((value) => {
      const { most } = this;
      this.count.value = most > STEPS ? Math.floor((most / STEPS) * value) : value;
      if (!value) this.follow();
    });
  }
  protected override refr(): void {
    super.refr();
    this.initInfo();
  }
  /** Draws everything anew, with that many chosen. */
  protected initInfo(chosen = this.beginsWithAll && !this.isPiece ? this.most : 1): void {
    const { item, most, hslider, count } = this;
    this.cell.data = item;
    assign(this.txt_desc, itemName(item?.itemId));
    this.txt_most.text = `最多${most}次`;
    hslider.maximum = Math.min(most, STEPS);
    hslider.touchEnabled = most > 1;
    hslider.alpha = most > 1 ? 1 : 0.5;
    this.btn_sure.enabled = most > 0;
    count.max = most;
    count.value = Math.min(chosen, most);
    this.follow();
  }
  private get isPiece(): boolean {
    return cm.item[this.item?.itemId ?? 0]?.[ItemCol.kind] === ItemKind.equipment;
  }
  private follow(): void {
    this.hslider.value = Math.floor(this.hslider.maximum * ratio(this.count.value, this.most));
  }
}

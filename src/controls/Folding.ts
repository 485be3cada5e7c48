// A row that unfolds: a button with an arrow, and below it the rows that belong to it. Lists of them are not virtual.
import { TP } from '../engine/touch.ts';
import type { Image } from '../kit/image.ts';
import type { List, RendererClass } from '../kit/list.ts';
import { Renderer } from '../kit/renderer.ts';
import { image, list, radio, skin } from '../kit/skin.ts';
import type { RadioButton } from '../kit/toggle.ts';

const HEAD = 40;
const GAP = 4;
export const foldingSkin = <R>(row: RendererClass<R>, width: number) =>
  skin(
    { width, height: HEAD },
    {
      header: radio('', 0, { width, height: HEAD }),
      img_arrow: image('fold_right', { x: 8, y: 12, width: 16, height: 16 }),
      rows: list(row, { y: HEAD + GAP, gap: GAP, virtual: false, visible: false, measurable: false }),
    },
  );

export abstract class Folding<T, R> extends Renderer<T> {
  declare readonly header: RadioButton;
  declare readonly img_arrow: Image;
  declare readonly rows: List<R>;

  protected override createChildren(): void {
    super.createChildren();
    this.header.on(TP, () => this.headTapped());
  }
  protected headTapped(): void {
    this.open = !this.open;
  }
  get open(): boolean {
    return this.rows.visible;
  }
  set open(on: boolean) {
    this.header.selected = on;
    this.img_arrow.source = on ? 'fold_down' : 'fold_right';
    // What is not measured hears no touches.
    this.rows.visible = this.rows.measurable = on;
    this.childResized();
  }
  override childResized(): void {
    if (!this.rows) return;
    this.height = this.open && this.rows.items.length ? HEAD + GAP + this.rows.contentHeight : HEAD;
    super.childResized();
  }
}

// The base of every tooltip: it draws `data` in `dataChanged`, the tooltip service places it.
import type { Image } from '../kit/image.ts';
import { Renderer } from '../kit/renderer.ts';

/** What a record may say about its tooltip: where it opens. */
export type Pointed = { xx?: number; yy?: number };

export class TipBase<T = unknown> extends Renderer<T | undefined> {
  /** Its buttons take touches on the desktop, too, and the next touch elsewhere closes it. */
  readonly hasButtons: boolean = false;
  /** The panel behind it. */
  declare readonly bg?: Image;
  /** The number under which it was asked for. */
  tipsType = 0;
  /** Who asks. */
  from?: number | undefined;

  get shown(): boolean {
    return this.visible && this.data !== undefined;
  }
  show(data: T | undefined, from?: number): void {
    this.from = from;
    this.visible = true;
    this.data = data;
  }
  hide(): void {
    this.visible = false;
    this.clear();
    this.data = undefined;
  }
  /** As tall as the tallest beside it. */
  stretch(height: number): void {
    if (this.bg) this.bg.height = height;
  }
  /** The wheel was turned while it is shown: with a mouse, which stays on what it explains, nothing else moves a long text. False when there is none. */
  turn(_by: number): boolean {
    return false;
  }
  /** Ends what it started for the record that it showed. */
  protected clear(): void {}
}

// One row or cell of a list: draws the item that it is given.
import { Box } from '../engine/box.ts';
import { tellHost } from './layout.ts';
import { build, type Skin } from './skin.ts';

export class Renderer<T = unknown> extends Box {
  itemIndex = -1;
  private item!: T;
  private chosen = false;

  protected get skin(): Skin | null {
    return null;
  }
  protected override createChildren(): void {
    if (this.skin) build(this, this.skin);
  }
  get data(): T {
    return this.item;
  }
  set data(data: T) {
    this.item = data;
    this.dataChanged();
    // Drawing may have taken the mark of the chosen one away.
    if (this.chosen) this.selectedChanged();
  }
  get selected(): boolean {
    return this.chosen;
  }
  set selected(on: boolean) {
    if (on === this.chosen) return;
    this.chosen = on;
    this.selectedChanged();
  }
  /** Draws `data`; all parts are there. */
  protected dataChanged(): void {}
  protected selectedChanged(): void {}
  childResized(): void {
    tellHost(this);
  }
}

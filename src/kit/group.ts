// A part that holds others; with `columns` it arranges them.
import { Box } from '../engine/box.ts';
import { arrange, type Layout, tellHost } from './layout.ts';

export class Group extends Box implements Layout {
  /** 0 leaves every child where its skin puts it. */
  columns = 0;
  gapX = 0;
  gapY = 0;
  places: Layout['places'] = null;

  set gap(gap: number) {
    this.gapX = this.gapY = gap;
  }
  /** Call it after children were shown, hidden or added; it follows their sizes by itself. */
  arrange(): void {
    if (this.columns || this.places) arrange(this.children, this);
  }
  childResized(): void {
    this.arrange();
    tellHost(this);
  }
  protected override createChildren(): void {
    this.arrange();
  }
}

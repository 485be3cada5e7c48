// A part that holds others; with `columns` it arranges them.
import { Box } from '../engine/box.ts';
import { arrange, tellHost } from './layout.ts';

export class Group extends Box {
  /** 0 leaves every child where its skin puts it, 1 makes a column, `Infinity` a row. */
  columns = 0;
  gapX = 0;
  gapY = 0;

  get gap(): number {
    return this.gapX;
  }
  set gap(gap: number) {
    this.gapX = this.gapY = gap;
  }
  /** Call it after children were shown, hidden or added; it follows their sizes by itself. */
  arrange(): void {
    if (this.columns) arrange(this.children, this);
  }
  childResized(): void {
    this.arrange();
    tellHost(this);
  }
  protected override createChildren(): void {
    this.arrange();
  }
}

// Rows drawn from a collection.
import { Box } from '../engine/box.ts';

export class Collection<T> {
  changed = new Set<() => void>();
  source: readonly T[];
  constructor(source: readonly T[] = []) {
    this.source = source;
  }
  replaceAll(source: readonly T[]): void {
    this.source = source;
    for (const tell of this.changed) tell();
  }
}

export class Renderer<T> extends Box {
  itemIndex = -1;
  private item!: T;
  private chosen = false;
  get data(): T {
    return this.item;
  }
  set data(data: T) {
    this.item = data;
    this.dataChanged();
  }
  get selected(): boolean {
    return this.chosen;
  }
  set selected(on: boolean) {
    this.chosen = on;
  }
  protected dataChanged(): void {}
}

export class List<T = unknown> extends Box {
  itemRenderer: (new () => Renderer<T>) | null = null;
  itemTap: ((item: T, index: number) => void) | null = null;
  rowHeight = 30;
  gap = 0;
  columns = 1;
  columnWidth = 0;
  virtual = true;
  private rows = new Map<number, Renderer<T>>();
  private spare: Renderer<T>[] = [];
  private items: Collection<T> | null = null;
  private from = 0;
  private span = Number.POSITIVE_INFINITY;
  private chosen = -1;

  get dataProvider(): Collection<T> | null {
    return this.items;
  }
  set dataProvider(items: Collection<T> | null) {
    this.items?.changed.delete(this.refresh);
    this.items = items;
    items?.changed.add(this.refresh);
    this.refresh();
  }
  private refresh = (): void => {
    for (const [index, row] of this.rows) this.keep(index, row);
    this.place();
  };
  override get contentHeight(): number {
    const rows = Math.ceil((this.items?.source.length ?? 0) / this.columns);
    return Math.max(0, rows * (this.rowHeight + this.gap) - this.gap);
  }
  get numRows(): number {
    return this.rows.size;
  }
  row(index: number): Renderer<T> | undefined {
    return this.rows.get(index);
  }
  get selectedIndex(): number {
    return this.chosen;
  }
  set selectedIndex(index: number) {
    const old = this.rows.get(this.chosen);
    if (old) old.selected = false;
    this.chosen = index;
    const now = this.rows.get(index);
    if (now) now.selected = true;
  }
  /** The scroller tells which stretch can be seen. */
  window(from: number, span: number): void {
    this.from = from;
    this.span = span;
    this.place();
  }
  private keep(index: number, row: Renderer<T>): void {
    this.rows.delete(index);
    row.visible = false;
    this.spare.push(row);
  }
  private place(): void {
    const source = this.items?.source ?? [];
    const pitch = this.rowHeight + this.gap;
    const first = this.virtual ? Math.max(0, Math.floor(this.from / pitch)) * this.columns : 0;
    const last = this.virtual ? Math.min(source.length, Math.ceil((this.from + this.span) / pitch) * this.columns) : source.length;
    for (const [index, row] of this.rows) if (index < first || index >= last) this.keep(index, row);
    for (let index = first; index < last; index++) {
      if (this.rows.has(index)) continue;
      const row = this.spare.pop() ?? this.make();
      if (!row) return;
      row.visible = true;
      row.itemIndex = index;
      row.x = (index % this.columns) * this.columnWidth;
      row.y = Math.floor(index / this.columns) * pitch;
      this.rows.set(index, row);
      row.selected = index === this.chosen;
      row.data = source[index] as T;
    }
  }
  private make(): Renderer<T> | null {
    if (!this.itemRenderer) return null;
    const row = new this.itemRenderer();
    // Before the row makes its parts: so the list hears a tap before the row itself does, and after a button inside that stops it.
    row.on('pointertap', () => {
      this.selectedIndex = row.itemIndex;
      this.itemTap?.(row.data, row.itemIndex);
    });
    row.touchEnabled = true;
    this.addChild(row);
    return row;
  }
}

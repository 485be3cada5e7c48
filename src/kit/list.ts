// Rows drawn from a collection, at once when it changes.
import { Box } from '../engine/box.ts';
import { TP } from '../engine/touch.ts';
import { Collection } from './collection.ts';
import { arrange, type Cell, type Layout, placeOf, tellHost } from './layout.ts';
import type { Renderer } from './renderer.ts';
import { Signal } from './signal.ts';

export type RendererClass<T> = new () => Renderer<T>;

export class List<T = unknown> extends Box implements Layout {
  columns = 1;
  gapX = 0;
  gapY = 0;
  places: Layout['places'] = null;
  /** Draws only the rows that a scroller shows; switch it off when rows differ in size or all must exist. */
  virtual = true;
  /** What stands in a list without items. */
  empty = '';
  /** A row was tapped; it is selected already. */
  readonly itemTap = new Signal<[item: T, index: number]>();
  /** All rows have been drawn. */
  readonly drawn = new Signal();
  private readonly rows = new Map<number, Renderer<T>>();
  private readonly spare: Renderer<T>[] = [];
  private made: RendererClass<T> | null = null;
  private collection = new Collection<T>();
  private unbind = this.collection.changed.on(() => this.refresh());
  private cell: Cell | null = null;
  private seen = { x: 0, y: 0, width: Number.POSITIVE_INFINITY, height: Number.POSITIVE_INFINITY };
  private chosen = -1;
  private chosenItem: T | undefined;
  private created = false;
  private placing = false;

  set gap(gap: number) {
    this.gapX = this.gapY = gap;
  }
  get itemRenderer(): RendererClass<T> | null {
    return this.made;
  }
  set itemRenderer(renderer: RendererClass<T> | null) {
    if (renderer === this.made) return;
    this.made = renderer;
    for (const row of [...this.rows.values(), ...this.spare.splice(0)]) row.dispose();
    this.rows.clear();
    this.cell = null;
    this.refresh();
  }
  get items(): Collection<T> {
    return this.collection;
  }
  set items(items: Collection<T> | readonly T[]) {
    this.unbind();
    this.collection = items instanceof Collection ? items : new Collection(items);
    this.unbind = this.collection.changed.on(() => this.refresh());
    this.refresh();
  }
  /** The row that shows item `index`, when it is drawn. */
  row(index: number): Renderer<T> | undefined {
    return this.rows.get(index);
  }
  get selectedIndex(): number {
    return this.chosen;
  }
  set selectedIndex(index: number) {
    this.chosen = index;
    this.chosenItem = this.collection.source[index];
    for (const [at, row] of this.rows) row.selected = at === index;
  }
  get selectedItem(): T | undefined {
    return this.chosenItem;
  }
  override get contentWidth(): number {
    return this.extent().width;
  }
  override get contentHeight(): number {
    return this.extent().height;
  }
  /** A scroller tells which part of the list can be seen. */
  see(x: number, y: number, width: number, height: number): void {
    this.seen = { x, y, width, height };
    if (this.virtual) this.place(false);
  }
  /** Puts rows of different sizes below each other again; a list calls it by itself when a text grows. */
  arrange(): void {
    if (this.virtual || this.placing) return;
    const rows = [...this.rows].sort(([a], [b]) => a - b).map(([, row]) => row);
    arrange(rows, this);
  }
  childResized(): void {
    if (this.placing || this.virtual) return;
    this.arrange();
    tellHost(this);
  }
  protected override createChildren(): void {
    this.created = true;
    this.refresh();
  }
  /** The selection stays with its item; when that is gone nothing is selected. */
  private refresh(): void {
    const { source } = this.collection;
    if (this.chosen >= 0 && source[this.chosen] !== this.chosenItem) {
      this.chosen = source.indexOf(this.chosenItem as T);
      if (this.chosen < 0) this.chosenItem = undefined;
    }
    if (!this.created) return;
    this.place(true);
    tellHost(this);
    this.drawn.emit();
  }
  private place(redraw: boolean): void {
    const { source } = this.collection;
    if (!this.made || this.placing) return;
    this.placing = true;
    if (source.length && !this.cell) {
      const first = this.take();
      this.cell = { width: first.width, height: first.height };
      this.keep(first);
    }
    const [from, to] = this.range(source.length);
    for (const [index, row] of this.rows) {
      if (index >= from && index < to) continue;
      this.rows.delete(index);
      this.keep(row);
    }
    for (let index = from; index < to; index++) {
      const old = this.rows.get(index);
      if (old && !redraw) continue;
      const row = old ?? this.take();
      this.rows.set(index, row);
      row.itemIndex = index;
      row.selected = index === this.chosen;
      if (this.virtual) row.position.set(...placeOf(this, this.cell as Cell, index));
      row.data = source[index] as T;
    }
    this.placing = false;
    this.arrange();
  }
  private range(count: number): [from: number, to: number] {
    const { seen, cell, columns } = this;
    if (!this.virtual || this.places || !cell) return [0, count];
    const across = columns === Number.POSITIVE_INFINITY;
    const pitch = across ? cell.width + this.gapX : cell.height + this.gapY;
    const start = across ? seen.x : seen.y;
    const span = across ? seen.width : seen.height;
    const each = across ? 1 : columns;
    const from = Math.max(0, Math.floor(start / pitch) * each);
    return [Math.min(from, count), Math.min(count, Math.ceil((start + span) / pitch) * each)];
  }
  private extent(): Cell {
    const count = this.collection.length;
    if (!this.virtual || this.places) return { width: super.contentWidth, height: super.contentHeight };
    if (!this.cell || !count) return { width: 0, height: 0 };
    const { cell, gapX, gapY } = this;
    const across = Math.min(count, this.columns);
    return { width: across * (cell.width + gapX) - gapX, height: Math.ceil(count / across) * (cell.height + gapY) - gapY };
  }
  private keep(row: Renderer<T>): void {
    row.visible = false;
    this.spare.push(row);
  }
  private take(): Renderer<T> {
    let row = this.spare.pop();
    if (!row) {
      const made = new (this.made as RendererClass<T>)();
      // Before the row makes its parts: so the list hears a tap before the row itself does, and after a button inside that stops it.
      made.on(TP, () => {
        this.selectedIndex = made.itemIndex;
        this.itemTap.emit(made.data, made.itemIndex);
      });
      made.touchEnabled = true;
      row = this.addChild(made);
    }
    row.visible = true;
    return row;
  }
}

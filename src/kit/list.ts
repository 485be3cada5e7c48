// Rows drawn from a collection, at once when it changes.
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import { Signal } from '../engine/signal.ts';
import { TP } from '../engine/touch.ts';
import { Collection } from './collection.ts';
import { Image } from './image.ts';
import { Label } from './label.ts';
import { arrange, type Cell, type Layout, placeOf, tellHost } from './layout.ts';
import type { Renderer } from './renderer.ts';

/** An empty list has a sign above its words when it is high enough. */
const [SIGN, SIGN_FROM] = [96, 180];

export type RendererClass<T> = new () => Renderer<T>;

/** A thing of the game is known by its `lid`, however often its record is made anew; anything else by itself. */
const keyOf = (item: unknown) => (item as { lid?: object } | null | undefined)?.lid?.toString() ?? item;

export class List<T = unknown> extends Box implements Layout {
  columns = 1;
  gapX = 0;
  gapY = 0;
  places: Layout['places'] = null;
  /** Makes only the rows that a scroller shows; switch it off when rows differ in size or all must exist. */
  virtual = true;
  /** What a scroller shows in place of no items. */
  empty = '暂无内容';
  /** A row was tapped; it is selected already. */
  readonly itemTap = new Signal<[item: T, index: number]>();
  /** Which row the player wants to see: told at a tap, and again when the page was drawn anew. Whoever listens only shows it. */
  readonly choice = new Signal<[item: T, index: number]>();
  /** All rows stand. */
  readonly drawn = new Signal();
  /** The row that the player has chosen, until the page chooses another one. */
  picked = -1;
  private readonly rows = new Map<number, Renderer<T>>();
  private readonly spare: Renderer<T>[] = [];
  private Made: RendererClass<T> | null = null;
  private collection: Collection<T> | null = null;
  private unbind = () => {};
  private cell: Cell | null = null;
  private view = { x: 0, y: 0, width: Number.POSITIVE_INFINITY, height: Number.POSITIVE_INFINITY };
  private note: Label | null = null;
  private sign: Image | null = null;
  private chosen = -1;
  private chosenItem: T | undefined;
  private placing = false;

  get gap(): number {
    return this.gapX;
  }
  set gap(gap: number) {
    this.gapX = this.gapY = gap;
  }
  get itemRenderer(): RendererClass<T> | null {
    return this.Made;
  }
  set itemRenderer(renderer: RendererClass<T> | null) {
    if (this.change(renderer)) this.refresh();
  }
  /** Other rows for other items: neither class draws what the other is for. */
  show(renderer: RendererClass<T>, items: Collection<T> | readonly T[]): void {
    this.change(renderer);
    this.items = items;
  }
  private change(renderer: RendererClass<T> | null): boolean {
    if (renderer === this.Made) return false;
    this.Made = renderer;
    for (const row of [...this.rows.values(), ...this.spare.splice(0)]) row.dispose();
    this.rows.clear();
    this.cell = null;
    return true;
  }
  get items(): Collection<T> {
    this.collection ??= new Collection();
    return this.collection;
  }
  /** A plain array will do; a collection that several hold tells them all of its changes. */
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
    if (index !== this.picked) this.picked = -1;
    this.chosen = index;
    this.chosenItem = this.items.source[index];
    for (const [at, row] of this.rows) row.selected = at === index;
  }
  get selectedItem(): T | undefined {
    return this.chosenItem;
  }
  /** For the player, who has tapped the row now or before. */
  choose(index: number): void {
    this.picked = this.selectedIndex = index;
    this.choice.emit(this.items.source[index] as T, index);
  }
  override get contentWidth(): number {
    return this.extent().width;
  }
  override get contentHeight(): number {
    return this.extent().height;
  }
  /** A scroller tells which part of the list can be seen. */
  see(x: number, y: number, width: number, height: number): void {
    this.view = { x, y, width, height };
    if (this.virtual) this.place(false);
    this.sayEmpty();
  }
  /** Rows of different sizes stand below each other again after some were resized or hidden. */
  arrange(): void {
    if (this.virtual || this.placing) return;
    const rows = [...this.rows].sort(([a], [b]) => a - b).map(([, row]) => row);
    arrange(rows, this);
  }
  childResized(): void {
    if (this.virtual || this.placing) return;
    this.arrange();
    tellHost(this);
  }
  protected override createChildren(): void {
    this.owns(() => this.unbind());
    this.refresh();
  }

  /** Draws all rows anew. */
  refresh(): void {
    if (!this.assembled) return;
    this.keepSelection();
    this.place(true);
    this.sayEmpty();
    tellHost(this);
    this.drawn.emit();
  }
  /** The selection stays with its item; when that is gone, nothing is selected. */
  private keepSelection(): void {
    const { source } = this.items;
    if (this.chosen < 0 || source[this.chosen] === this.chosenItem) return;
    const key = keyOf(this.chosenItem);
    const at = source.findIndex((item) => keyOf(item) === key);
    if (at >= 0 && this.picked === this.chosen) this.picked = at;
    this.chosen = at;
    this.chosenItem = source[at];
  }
  private place(redraw: boolean): void {
    const { source } = this.items;
    if (!this.Made || this.placing) return;
    this.placing = true;
    if (source.length) this.cell ??= this.measure();
    if (redraw && !this.virtual) this.followItems(source);
    const [from, to] = this.range(source.length);
    for (const [index, row] of this.rows) if (index < from || index >= to) this.keep(row, index);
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
  /** Where all rows stand, each stays with its item when others come or go before it: a row that is drawn already has less to do. */
  private followItems(source: readonly T[]): void {
    const known = new Map([...this.rows.values()].map((row) => [row.data, row]));
    const following = source.map((item) => {
      const row = known.get(item);
      known.delete(item);
      return row;
    });
    const taken = new Set(following);
    const free = new Map([...this.rows].filter(([, row]) => !taken.has(row)));
    this.rows.clear();
    for (const [index, row] of following.entries()) {
      const here = row ?? free.get(index);
      if (!here) continue;
      this.rows.set(index, here);
      if (!row) free.delete(index);
    }
    for (const row of free.values()) this.keep(row);
  }
  /** From which item to which a virtual list shows. */
  private range(count: number): [from: number, to: number] {
    const { view, cell, columns } = this;
    if (!this.virtual || this.places || !cell) return [0, count];
    const [start, span, pitch, each] =
      columns === Number.POSITIVE_INFINITY
        ? [view.x, view.width, cell.width + this.gapX, 1]
        : [view.y, view.height, cell.height + this.gapY, columns];
    const from = Math.max(0, Math.floor(start / pitch)) * each;
    return [Math.min(from, count), Math.min(count, Math.ceil((start + span) / pitch) * each)];
  }
  private extent(): Cell {
    const count = this.collection?.length ?? 0;
    const { cell, gapX, gapY } = this;
    if (!this.virtual || this.places) return { width: super.contentWidth, height: super.contentHeight };
    if (!cell || !count) return { width: 0, height: 0 };
    const across = Math.min(count, this.columns);
    return { width: across * (cell.width + gapX) - gapX, height: Math.ceil(count / across) * (cell.height + gapY) - gapY };
  }
  private measure(): Cell {
    const row = this.take();
    this.keep(row);
    return { width: row.width, height: row.height };
  }
  private keep(row: Renderer<T>, index = -1): void {
    this.rows.delete(index);
    row.visible = row.measurable = false;
    this.spare.push(row);
  }
  private take(): Renderer<T> {
    const row = this.spare.pop() ?? this.make(this.Made as RendererClass<T>);
    row.visible = row.measurable = true;
    return row;
  }
  private make(Made: RendererClass<T>): Renderer<T> {
    const row = new Made();
    row.touchEnabled = true;
    // Before the row makes its parts: so the list hears a tap before the row itself does, and after a button inside that stops it.
    row.on(TP, () => {
      this.choose(row.itemIndex);
      this.itemTap.emit(row.data, row.itemIndex);
    });
    return this.addChild(row);
  }
  private sayEmpty(): void {
    const says = this.collection && !this.collection.length && Number.isFinite(this.view.height) ? this.empty : '';
    if (!says && !this.note) return;
    // The note is no row: whoever holds the list has nothing to follow.
    this.placing = true;
    this.note ??= this.addChild(new Label());
    const { x, y, width, height } = this.view;
    const sign = says !== '' && height >= SIGN_FROM;
    assign(this.note, {
      text: says,
      x,
      y: sign ? y + SIGN / 2 : y,
      width,
      height,
      align: 'center',
      valign: 'middle',
      color: 'quiet',
      measurable: false,
    });
    if (sign) this.sign ??= this.addChild(assign(new Image(), { source: 'nothing', width: SIGN, height: SIGN, measurable: false }));
    if (this.sign) {
      this.sign.visible = sign;
      this.sign.position.set(x + (width - SIGN) / 2, y + (height - SIGN) / 2 - 14);
    }
    this.placing = false;
  }
}

// A choice that unfolds below its button: `rank: dropDown({ x: 20 })`, then `this.rank.options = [{ name: '全部', value: 0 }, …]`.
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import { Signal } from '../engine/signal.ts';
import { TP } from '../engine/touch.ts';
import { mStage } from '../globals.ts';
import { Button } from '../kit/button.ts';
import { Image } from '../kit/image.ts';
import { partOf } from '../kit/skin.ts';

type Option = { readonly name: string; readonly value: number };
const ROW = 32;

export class DropDown extends Box {
  /** The player chose another one. */
  readonly change = new Signal<[value: number]>();
  private readonly face = new Button();
  private readonly menu = new Box();
  private known: readonly Option[] = [];
  private chosen = 0;
  private leave = () => {};

  constructor() {
    super();
    this.width = 108;
    this.height = ROW;
  }
  protected override createChildren(): void {
    assign(this.face, { width: this.width, height: this.height, up: 'subtab', down: 'subtab-on', size: 15 });
    assign(this.menu, { y: this.height + 2, visible: false });
    this.addChild(this.face, this.menu);
    this.face.on(TP, () => this.unfold(!this.menu.visible));
    this.owns(() => this.leave());
    this.draw();
  }
  get value(): number {
    return this.chosen;
  }
  set value(value: number) {
    this.chosen = value;
    this.draw();
  }
  get options(): readonly Option[] {
    return this.known;
  }
  set options(options: readonly Option[]) {
    this.known = options;
    this.draw();
  }
  private draw(): void {
    if (this.assembled) this.face.label = `${this.known.find(({ value }) => value === this.chosen)?.name ?? ''} ▾`;
  }
  private unfold(on: boolean): void {
    const { menu, width } = this;
    this.leave();
    menu.visible = on;
    for (const child of [...menu.children]) (child as Box).dispose();
    if (!on) return;
    // Above whatever stands beside it.
    this.parent?.addChild(this);
    const back = menu.addChild(new Image());
    assign(back, { source: 'card', grid: 16, width, height: this.known.length * ROW + 8, touchEnabled: true });
    for (const [at, { name, value }] of this.known.entries()) {
      const row = assign(new Button(), { x: 4, y: 4 + at * ROW, width: width - 8, height: ROW - 2, label: name, size: 15 });
      assign(row, { up: value === this.chosen ? 'subtab-on' : 'subtab', down: 'subtab-on' });
      menu.addChild(row).on(TP, () => this.choose(value));
    }
    this.leave = mStage.on('pointerdown', ({ global: { x, y } }) => {
      if (!back.hitTest(x, y) && !this.face.hitTest(x, y)) this.unfold(false);
    });
  }
  private choose(value: number): void {
    this.unfold(false);
    if (value === this.chosen) return;
    this.value = value;
    this.change.emit(value);
  }
}
export const dropDown = partOf(DropDown);

// A line of round buttons, from right to left. What has no place in it waits behind the last button, which tells how many and has their dot.
import type { Rectangle } from 'pixi.js';
import { assign } from '../../engine/assign.ts';
import { Box } from '../../engine/box.ts';
import { TP } from '../../engine/touch.ts';
import { mStage } from '../../globals.ts';
import { Group } from '../../kit/group.ts';
import { Image } from '../../kit/image.ts';
import { LINE, RoundButton } from './RoundButton.ts';
import { Unfolding } from './Unfolding.ts';

/** The list of those that wait: from button to button, and how far from the edge. */
const LIST = { x: 72, y: 82, edge: 16, columns: 7 };
const SIZE = 44;

export class ButtonLine extends Box {
  /** From button to button, and the size of their pictures. */
  pitch = 64;
  size = SIZE;
  /** Word and picture of the last button. */
  word = '更多';
  sign = 'btn_more';
  /** Stands at the end of the list, where there is one. */
  last: RoundButton | null = null;
  /** Only the button of those that wait is left. */
  private folded = false;
  private buttons: readonly RoundButton[] = [];
  private waiting: readonly RoundButton[] = [];
  readonly btn_more = new RoundButton();
  private readonly list = new Group();
  private readonly ground = assign(new Image(), { source: 'card', grid: 16 });
  private readonly unfolding = new Unfolding(this, this.list, () => this.above());

  protected override createChildren(): void {
    assign(this.btn_more, { name: 'btn_more', up: this.sign, down: `${this.sign}-on` });
    this.btn_more.on(TP, () => {
      // What counts down has begun to since.
      this.layWaiting();
      this.unfolding.toggle();
    });
    this.addChild(this.btn_more);
    this.list.addChild(this.ground);
  }
  /** How many of so many have a place of their own. */
  placesFor(count: number): number {
    const places = this.folded ? 1 : Math.max(1, Math.floor(this.width / this.pitch));
    return count > places ? places - 1 : count;
  }
  /** Those before others come first, which is at the right end. */
  lay(buttons: readonly RoundButton[] = this.buttons): void {
    this.buttons = buttons;
    const open = this.placesFor(buttons.length);
    const at = (i: number) => this.width - this.pitch * (i + 0.5) - this.size / 2;
    for (const [i, button] of buttons.slice(0, open).entries()) {
      assign(button, { width: this.size, height: this.size, room: this.pitch });
      button.position.set(at(i), 0);
      if (button.parent !== this) this.addChild(button);
    }
    this.waiting = buttons.slice(open);
    this.btn_more.visible = this.waiting.length > 0;
    this.btn_more.position.set(at(open), 0);
    assign(this.btn_more, { text: `${this.word} ${this.waiting.length}`, width: this.size, height: this.size, room: this.pitch });
    this.layWaiting();
    this.hint();
  }
  private layWaiting(): void {
    const { x, y, edge } = LIST;
    const all = this.last && this.waiting.length ? [...this.waiting, this.last] : this.waiting;
    // Rows of the same length.
    const columns = Math.ceil(all.length / Math.ceil(all.length / LIST.columns)) || 1;
    for (const [i, button] of all.entries()) {
      assign(button, { width: SIZE, height: SIZE, room: x });
      button.position.set(edge + x * ((i % columns) + 0.5) - SIZE / 2, edge + y * Math.floor(i / columns));
      if (button.parent !== this.list) this.list.addChild(button);
    }
    const last = all.slice(columns * (Math.ceil(all.length / columns) - 1));
    this.list.width = this.ground.width = columns * x + 2 * edge;
    // Below the names of the last row there may be a countdown.
    const air = last.some(({ told }) => told) ? edge : edge - LINE;
    this.list.height = this.ground.height = Math.ceil(all.length / columns) * y + edge + air;
    if (this.waiting.length) this.unfolding.place();
    else this.unfolding.fold();
  }
  /** Dots have changed. */
  hint(): void {
    this.btn_more.hint(this.waiting.some(({ hinted }) => hinted));
  }
  /** Folds all away but the last button. */
  fold(on: boolean): void {
    this.folded = on;
    this.lay();
  }
  /** Shows those that wait, or folds them. */
  unfold(on: boolean): void {
    if (on && this.waiting.length) this.unfolding.open();
    else this.unfolding.fold();
  }
  /** Below the line, or above one that stands low. */
  private above(): { x: number; y: number } {
    const { x, y } = this.btn_more.toGlobal({ x: this.size / 2, y: 0 });
    const { width, height } = this.list;
    return { x: x - width / 2, y: y > mStage.stageHeight / 2 ? y - height - 12 : y + this.size + LINE + 8 };
  }
  stand({ x, y, width }: Rectangle): void {
    this.position.set(x, y);
    this.width = width;
    this.lay();
  }
}

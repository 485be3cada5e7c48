// How many of something: typed, one more or less, or all of it. What it holds is always from 1 to `max`; 0 when there is none.
import { Box } from '../engine/box.ts';
import { Signal } from '../engine/signal.ts';
import { TP } from '../engine/touch.ts';
import { ncm } from '../globals.ts';
import { build, partOf } from '../kit/skin.ts';
import { skinned } from '../kit/skinned.ts';
import { QuantitySkin } from './Quantity.skin.ts';

export class Quantity extends skinned(Box, QuantitySkin) {
  /** The player chose another number. */
  readonly change = new Signal<[count: number]>();
  /** What is said when more than `max` is wanted. */
  tooMany = (max: number): void => void ncm.err(`最多${max}个`);
  /** What the button for all of it chooses. */
  all = (): number => this.most;
  private most = 1;

  protected override createChildren(): void {
    build(this, QuantitySkin);
    this.btn_less.on(TP, () => this.choose(this.value - 1));
    this.btn_more.on(TP, () => this.choose(this.value + 1));
    this.btn_max.on(TP, () => this.choose(this.all()));
    this.txt_input.change.on(() => {
      if (this.read() > this.most) this.choose(this.read());
      this.showRoom();
    });
    this.txt_input.focusChange.on((on) => {
      if (!on) this.check();
    });
    this.value = 1;
  }
  get max(): number {
    return this.most;
  }
  set max(most: number) {
    this.most = most;
    this.value = this.read() || 1;
  }
  /** Also while the player is still typing. */
  get value(): number {
    return this.within(this.read() || 1);
  }
  set value(count: number) {
    // Whoever has emptied the field is about to type.
    if (this.txt_input.text || !this.txt_input.focused) this.txt_input.text = String(this.within(count));
    this.showRoom();
  }
  private showRoom(): void {
    this.btn_less.enabled = this.value > 1;
    this.btn_more.enabled = this.btn_max.enabled = this.most > 1;
  }
  private read(): number {
    return Math.trunc(Number(this.txt_input.text));
  }
  private within(count: number): number {
    return Math.min(Math.max(1, count), this.most);
  }
  private check(): void {
    if (!this.read()) ncm.err('请输入数字！');
    this.choose(this.read() || 1);
  }
  /** As the player does. */
  choose(count: number): void {
    this.value = count;
    if (count > this.most) this.tooMany(this.most);
    this.change.emit(this.value);
  }
}
export const quantity = partOf(Quantity);

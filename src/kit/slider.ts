// A handle on a bar that chooses a number.
import type { FederatedPointerEvent } from 'pixi.js';
import { assign } from '../engine/assign.ts';
import { Box } from '../engine/box.ts';
import { Signal } from '../engine/signal.ts';
import { ratio } from '../utils/ratio.ts';
import { Image } from './image.ts';
import { ProgressBar } from './progress.ts';

export class Slider extends Box {
  minimum = 0;
  step = 1;
  /** To which step a touch between two belongs. */
  rounding: (steps: number) => number = Math.round;
  /** The player moves the handle. */
  readonly change = new Signal<[value: number]>();
  /** The player has let go. */
  readonly changeEnd = new Signal<[value: number]>();
  private readonly bar = new ProgressBar();
  private readonly thumb = new Image();
  private now = 0;
  private most = 100;
  private held = false;

  get value(): number {
    return this.now;
  }
  set value(value: number) {
    const steps = Math.round((value - this.minimum) / this.step);
    this.now = Math.max(this.minimum, Math.min(this.most, this.minimum + steps * this.step));
    this.resized();
  }
  get maximum(): number {
    return this.most;
  }
  set maximum(maximum: number) {
    this.most = maximum;
    this.value = this.now;
  }
  protected override createChildren(): void {
    this.touchEnabled = true;
    this.touchChildren = false;
    this.cursor = 'pointer';
    this.thumb.source = 'slider-thumb';
    this.addChild(this.bar, this.thumb);
    this.thumb.whenLoaded(() => this.resized());
    const move = (event: FederatedPointerEvent) => {
      if (!this.held) return;
      const old = this.now;
      const way = ratio(Math.max(0, this.toLocal(event.global).x), this.width) * (this.most - this.minimum);
      this.value = this.minimum + this.rounding(way / this.step) * this.step;
      if (this.now !== old) this.change.emit(this.now);
    };
    const end = () => {
      if (this.held) this.changeEnd.emit(this.now);
      this.held = false;
    };
    this.on('pointerdown', (event) => {
      this.held = true;
      move(event);
    });
    this.on('globalpointermove', move).on('pointerup', end).on('pointerupoutside', end);
    this.resized();
  }
  protected override resized(): void {
    const part = ratio(this.now - this.minimum, this.most - this.minimum);
    assign(this.bar, { width: this.width, height: 12, y: (this.height - 12) >> 1, value: part, maximum: 1 });
    this.thumb.position.set(Math.round(this.width * part - this.thumb.width / 2), (this.height - this.thumb.height) >> 1);
  }
}

// Counts down to a moment of the server's clock, once a second, and stops with its owner.
import type { Box } from '../engine/box.ts';
import { clock } from '../globals.ts';
import { DateUtil } from './DateUtil.ts';

/** `left = new Countdown(this, (seconds) => { this.txt_time.text = … })`, then `this.left.until(end)` on every refresh. */
export class Countdown {
  private end = 0;
  private timer = 0;
  private readonly draw: (seconds: number) => void;
  private readonly over: () => void;

  /** `draw` gets the seconds left, rounded up; at 0 `over` follows, once. */
  constructor(owner: Box, draw: (seconds: number) => void, over: () => void = () => {}) {
    this.draw = draw;
    this.over = over;
    owner.owns(() => this.stop());
  }
  /** Server seconds; a new end replaces the old one. */
  until(end: number): void {
    this.stop();
    this.end = end;
    this.tick();
  }
  stop(): void {
    clock.clear(this.timer);
  }
  private tick(): void {
    const ms = this.end * 1000 - DateUtil.serverNow();
    // The second is full when the number changes, so that no number stands longer than the others.
    if (ms > 0) this.timer = clock.after(ms % 1000 || 1000, () => this.tick());
    this.draw(Math.max(0, Math.ceil(ms / 1000)));
    if (ms <= 0) this.over();
  }
}

// What goes on by itself after a tap: the same request again and again, until it is stopped or refused, for whatever reason.
import type { Note } from '../data/notifications.ts';
import type { Box } from '../engine/box.ts';
import { clock, gd } from '../globals.ts';
import { REFUSALS } from './Awaited.ts';

/** `auto = new Repeated(this, 200, () => this.step(), (runs) => …)`, then `start` with the first request, and `stop`; `step` may stop it, too. */
export class Repeated {
  private timer = 0;
  private readonly pause: number;
  private readonly step: () => void;
  private readonly changed: (runs: boolean) => void;

  constructor(owner: Box, pause: number, step: () => void, changed: (runs: boolean) => void) {
    this.pause = pause;
    this.step = step;
    this.changed = changed;
    owner.owns(() => this.end());
  }
  get runs(): boolean {
    return this.timer > 0;
  }
  start(): void {
    this.end();
    this.timer = clock.every(this.pause, this.step);
    for (const subject of [gd.serv, gd.bag]) subject.addObserver(this);
    this.changed(true);
  }
  stop(): void {
    this.end();
    this.changed(false);
  }
  private end(): void {
    clock.clear(this.timer);
    this.timer = 0;
    for (const subject of [gd.serv, gd.bag]) subject.removeObserver(this);
  }
  readonly update = (id: Note): void => {
    if (REFUSALS.has(id)) this.stop();
  };
}

// What was asked of the server holds something up until the answer is there. A refusal sets it free, and so does silence.
import type { Note } from '../data/notifications.ts';
import type { Box } from '../engine/box.ts';
import { clock, gd } from '../globals.ts';

const SILENCE = 3000;
/** No answer will come. */
export const REFUSALS: ReadonlySet<Note> = new Set<Note>(['refused', 'somethingLacks']);

/** `asked = new Awaited(this)`; `this.asked.begin()` with the request, `this.asked.end()` with its answer. */
export class Awaited {
  private timer = 0;
  private readonly refused: () => void;

  /** `refused` runs when there will be no answer. */
  constructor(owner: Box, refused: () => void = () => {}) {
    this.refused = refused;
    owner.owns(() => this.end());
  }
  get waits(): boolean {
    return this.timer > 0;
  }
  begin(): void {
    this.end();
    this.timer = clock.after(SILENCE, () => this.giveUp());
    for (const subject of [gd.serv, gd.bag]) subject.addObserver(this);
  }
  end(): void {
    clock.clear(this.timer);
    this.timer = 0;
    for (const subject of [gd.serv, gd.bag]) subject.removeObserver(this);
  }
  readonly update = (id: Note): void => {
    if (REFUSALS.has(id)) this.giveUp();
  };
  private giveUp(): void {
    this.end();
    this.refused();
  }
}

// What every shown map has: a list of its timers, which end with it.
import type { Note } from '../data/notifications.ts';
import { clock } from '../globals.ts';

export class InstanceBase {
  private readonly timers = new Set<number>();

  init(): void {}
  /** Notifications of the data that it observes. */
  update(_id: Note, _payload?: unknown): void {}
  centerEventHandler(_id: number, _payload?: unknown): void {}
  dispose(): void {
    for (const id of this.timers) clock.clear(id);
    this.timers.clear();
  }

  protected after(ms: number, run: () => void): number {
    const id = clock.after(ms, () => {
      this.timers.delete(id);
      run();
    });
    this.timers.add(id);
    return id;
  }
  protected every(ms: number, run: () => void): number {
    const id = clock.every(ms, run);
    this.timers.add(id);
    return id;
  }
  protected stop(id: number): void {
    clock.clear(id);
    this.timers.delete(id);
  }
}

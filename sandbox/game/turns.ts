// Connections take turns: one thing of one of them at a time, so that the clock and all others come in between.
import { guard } from '../../src/engine/clock.ts';

type Job = () => void;

export class Turns {
  /** Those that have something waiting. */
  private readonly line: Job[][] = [];
  private running = false;

  /** Puts something at the end of a connection's queue. */
  add(queue: Job[], job: Job): void {
    if (queue.push(job) === 1) this.line.push(queue);
    if (!this.running) setImmediate(() => this.next());
    this.running = true;
  }
  private next(): void {
    const queue = this.line.shift();
    const [job] = queue ?? [];
    if (job) guard(job);
    queue?.shift();
    if (queue?.length) this.line.push(queue);
    this.running = this.line.length > 0;
    if (this.running) setImmediate(() => this.next());
  }
}

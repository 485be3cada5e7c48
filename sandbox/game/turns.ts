// Connections take turns: one thing of one of them at a time, so that the clock and all others come in between.
import { guard } from '../../src/engine/clock.ts';

type Job = () => void;

/**
 * Milliseconds that each thing costs its connection, and for how much it has credit. Pages need a few a second; without an end to it
 * one player could make all around her redraw her thousands of times.
 */
const [PRICE, CREDIT] = [10, 2000];

export class Turns {
  /** Those that have something waiting. */
  private readonly line: Job[][] = [];
  private running = false;
  /** Up to when each has paid. */
  private readonly paid = new WeakMap<Job[], number>();

  /** Puts something at the end of a connection's queue. */
  add(queue: Job[], job: Job): void {
    if (queue.push(job) === 1) this.wait(queue);
  }
  /** Whoever has used up her credit rests before she stands in line again. */
  private wait(queue: Job[]): void {
    const now = performance.now();
    const paid = Math.max(now, this.paid.get(queue) ?? 0) + PRICE;
    this.paid.set(queue, paid);
    const rest = paid - now - CREDIT;
    if (rest > 0) setTimeout(() => this.join(queue), rest);
    else this.join(queue);
  }
  private join(queue: Job[]): void {
    this.line.push(queue);
    if (!this.running) setImmediate(() => this.next());
    this.running = true;
  }
  private next(): void {
    const queue = this.line.shift();
    const [job] = queue ?? [];
    if (job) guard(job);
    queue?.shift();
    if (queue?.length) this.wait(queue);
    this.running = this.line.length > 0;
    if (this.running) setImmediate(() => this.next());
  }
}

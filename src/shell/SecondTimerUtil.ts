// Runs tasks once a second; a stall is caught up at three runs a logic tick.
import { guard } from '../engine/clock.ts';
import type { GameClock } from '../world/types.ts';

const SECOND = 1000;
const MOST_RUNS = 3;

export class SecondTimerUtil {
  private readonly _tasks = new Map<number, () => void>();
  private __id = 0;
  /** The logic time up to which seconds are accounted for. */
  private _lastTime = 0;

  addSecondTask(task: () => void): number {
    this._tasks.set(++this.__id, task);
    return this.__id;
  }
  removeTask(id: number): void {
    this._tasks.delete(id);
  }
  length(): number {
    return this._tasks.size;
  }
  /** Forgets a backlog. */
  resetTime(): void {
    this._lastTime = 0;
  }

  updateLogic({ totalGameTime: now }: GameClock): void {
    let gap = now - this._lastTime;
    if (!this._lastTime || gap < 0) gap = 0;
    for (let runs = 0; runs < MOST_RUNS && gap > SECOND; runs++, gap -= SECOND) this.run();
    this._lastTime = now - gap;
  }
  private run(): void {
    for (const [id, task] of [...this._tasks]) if (this._tasks.has(id)) guard(task);
  }
}

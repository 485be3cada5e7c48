// Changes of an object's numbers over time: steps one after another, from whatever the values are when each begins.
import type { Ease } from './ease.ts';

/** What of `T` can be changed little by little. */
export type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };
type Step = { ms: number; to?: Record<string, number>; from?: Record<string, number>; ease?: Ease | undefined; call?: () => void };

export class Tween<T extends object = object> {
  stopped = false;
  private readonly steps: Step[] = [];
  private at = 0;
  private rounds = 1;
  private readonly target: T;
  private start: number;

  constructor(target: T, start: number) {
    this.target = target;
    this.start = start;
  }
  to(to: Numbers<T>, ms: number, ease?: Ease): this {
    this.steps.push({ ms, to: to as Record<string, number>, ease });
    return this;
  }
  wait(ms: number): this {
    this.steps.push({ ms });
    return this;
  }
  call(call: () => void): this {
    this.steps.push({ ms: 0, call });
    return this;
  }
  /** Repeats all steps, each round from where the first one began. */
  loop(rounds = Number.POSITIVE_INFINITY): this {
    this.rounds = rounds;
    return this;
  }

  /** False when it has ended. */
  advance(now: number): boolean {
    while (!this.stopped) {
      const step = this.steps[this.at];
      if (!step) {
        // A loop without any time in it would never leave this frame.
        if (--this.rounds < 1 || !this.steps.some(({ ms }) => ms > 0)) return false;
        this.at = 0;
        continue;
      }
      const k = step.ms > 0 ? Math.min(1, (now - this.start) / step.ms) : 1;
      if (step.to) this.place(step, step.to, k);
      if (k < 1) return true;
      this.start += step.ms;
      this.at++;
      step.call?.();
    }
    return false;
  }
  private place(step: Step, to: Record<string, number>, k: number): void {
    const target = this.target as Record<string, number>;
    step.from ??= Object.fromEntries(Object.keys(to).map((key) => [key, target[key] as number]));
    const part = step.ease ? step.ease(k) : k;
    for (const key in to) {
      const [from, end] = [step.from[key] as number, to[key] as number];
      target[key] = k === 1 ? end : from + (end - from) * part;
    }
  }
}

// Something that can be listened to, with typed values: `list.itemTap.on((gem) => …)`.
export class Signal<Values extends unknown[] = []> {
  private runs: ((...values: Values) => void)[] = [];

  /** Listens until the part ends, or until the answer is called. */
  on(run: (...values: Values) => void): () => void {
    this.runs = [...this.runs, run];
    return () => {
      this.runs = this.runs.filter((other) => other !== run);
    };
  }
  get isHeard(): boolean {
    return this.runs.length > 0;
  }
  emit(...values: Values): void {
    for (const run of this.runs) run(...values);
  }
}

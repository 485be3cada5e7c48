// Something that can be listened to, with typed values: `list.itemTap.on((gem) => …)`.
export class Signal<Values extends unknown[] = []> {
  private readonly runs = new Set<(...values: Values) => void>();

  /** Listens until the part ends, or until the answer is called. */
  on(run: (...values: Values) => void): () => void {
    this.runs.add(run);
    return () => this.runs.delete(run);
  }
  emit(...values: Values): void {
    for (const run of [...this.runs]) run(...values);
  }
}

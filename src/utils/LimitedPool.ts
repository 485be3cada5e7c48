// Keeps up to `most` objects for reuse; what comes back empties itself first.
export interface ILimitedPoolItem {
  returnToPool(): void;
  /** Called in place of keeping it, when the pool is full. */
  disposePermanent(): void;
}

export class LimitedPool<T extends ILimitedPoolItem> {
  private readonly kept: T[] = [];
  private readonly Make: new () => T;
  private readonly most: number;
  constructor(Make: new () => T, most: number) {
    this.Make = Make;
    this.most = most;
  }
  pop(): T {
    return this.kept.pop() ?? new this.Make();
  }
  push(item: T): void {
    item.returnToPool();
    if (this.kept.length < this.most) this.kept.push(item);
    else item.disposePermanent();
  }
}

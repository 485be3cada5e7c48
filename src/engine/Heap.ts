// Things of which only the first is asked for: adding and taking one costs little, however many there are.
export class Heap<T> {
  private readonly all: T[] = [];
  private readonly compare: (a: T, b: T) => number;

  constructor(compare: (a: T, b: T) => number) {
    this.compare = compare;
  }
  get first(): T | undefined {
    return this.all[0];
  }
  add(one: T): void {
    const { all } = this;
    let at = all.length;
    // Later ones give way.
    for (let up = (at - 1) >> 1; at && this.compare(one, all[up] as T) < 0; up = (at - 1) >> 1) {
      all[at] = all[up] as T;
      at = up;
    }
    all[at] = one;
  }
  take(): T | undefined {
    const { all } = this;
    const [first] = all;
    const last = all.pop();
    if (last === undefined || !all.length) return first;
    let at = 0;
    for (let next = this.earlier(1); next < all.length && this.compare(all[next] as T, last) < 0; next = this.earlier(2 * at + 1)) {
      all[at] = all[next] as T;
      at = next;
    }
    all[at] = last;
    return first;
  }
  /** Of the two from there on. */
  private earlier(left: number): number {
    const { all } = this;
    return left + 1 < all.length && this.compare(all[left + 1] as T, all[left] as T) < 0 ? left + 1 : left;
  }
}

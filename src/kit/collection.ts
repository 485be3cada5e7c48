// The items of a list: whoever shows them hears of each change.
import { Signal } from '../engine/signal.ts';

export class Collection<T> {
  readonly changed = new Signal();
  source: readonly T[];
  constructor(source: readonly T[] = []) {
    this.source = source;
  }
  get length(): number {
    return this.source.length;
  }
  replaceAll(source: readonly T[]): void {
    this.source = source;
    this.changed.emit();
  }
  add(...items: T[]): void {
    this.replaceAll([...this.source, ...items]);
  }
  removeAt(index: number): void {
    this.replaceAll(this.source.toSpliced(index, 1));
  }
  clear(): void {
    this.replaceAll([]);
  }
  /** An item's own fields have changed. */
  itemUpdated(_item: T): void {
    this.changed.emit();
  }
}

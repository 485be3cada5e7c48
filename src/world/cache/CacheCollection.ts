// Loaded things of one kind: counted by whoever uses them, freed some time after the last one has gone.
export interface IDisposeAble {
  dispose(): void;
}
type CacheItem<T> = { item: T; size: number; uses: number; expires: number };

export class CacheCollection<T extends IDisposeAble> {
  /** What all of them take, in bytes. */
  size = 0;
  /** Whoever was used last stands last. */
  private readonly items = new Map<string, CacheItem<T>>();

  get length(): number {
    return this.items.size;
  }
  get(id: string): T | undefined {
    return this.items.get(id)?.item;
  }
  /** Somebody has asked for it: until `expires` it is kept without a use. */
  add(id: string, item: T, size: number, expires = 0): void {
    this.remove(id);
    this.items.set(id, { item, size, uses: 0, expires });
    this.size += size;
  }
  addReference(id: string): void {
    const entry = this.items.get(id);
    if (!entry) return;
    entry.uses++;
    this.items.delete(id);
    this.items.set(id, entry);
  }
  removeReferenceT(id: string, expires: number): void {
    const entry = this.items.get(id);
    if (!entry?.uses) return;
    entry.uses--;
    entry.expires = expires;
  }
  /** Frees at most so many of those whose time is over. */
  clearSomeByTime(count: number, now: number): void {
    for (const [id, { uses, expires }] of this.items) {
      if (count <= 0) return;
      if (uses || expires >= now) continue;
      this.remove(id);
      count--;
    }
  }
  private remove(id: string): void {
    const entry = this.items.get(id);
    if (!entry) return;
    this.items.delete(id);
    this.size -= entry.size;
    entry.item.dispose();
  }
}

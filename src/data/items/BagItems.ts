// The items of the bag: each by its instance, the lists by kind, and how many there are of each.
import { assign } from '../../engine/assign.ts';
import { cm } from '../../globals.ts';
import { ItemCol, ItemKind } from '../../tables/items.ts';
import { DataBase } from '../DataBase.ts';
import type { ItemRecord } from './records.ts';

export abstract class BagItems extends DataBase<'bag'> {
  /** By the decimal text of the instance. */
  bagDic: Record<string, ItemRecord> = {};
  itemList: ItemRecord[] = [];
  equipList: ItemRecord[] = [];
  runeList: ItemRecord[] = [];
  /** By item id; absent when there is none. */
  itemCount: Record<number, number> = {};

  /** The quick-use bar's places begin there; what lies on it takes one of the last usable cells of the bag. */
  readonly handItemGridStartIndex = 10001;
  readonly handItemCount = 5;
  /** What lies on the quick-use bar, by place. */
  get handItems(): Record<number, ItemRecord> {
    const all = Object.values(this.bagDic).filter((record) => this.canUseHandItem(record.gridIndex));
    return Object.fromEntries(all.map((record) => [record.gridIndex, record]));
  }
  canUseHandItem(gridIndex: number): boolean {
    return gridIndex >= this.handItemGridStartIndex;
  }

  private listOf(record: ItemRecord): 'itemList' | 'equipList' | 'runeList' | undefined {
    const kind = cm.item[record.itemId]?.[ItemCol.kind];
    return kind === ItemKind.item
      ? 'itemList'
      : kind === ItemKind.equipment
        ? 'equipList'
        : kind === ItemKind.rune
          ? 'runeList'
          : undefined;
  }
  private count(id: number, more: number): void {
    const count = (this.itemCount[id] ?? 0) + more;
    if (count) this.itemCount[id] = count;
    else delete this.itemCount[id];
  }

  protected clear(): void {
    this.bagDic = {};
    this.itemList = [];
    this.equipList = [];
    this.runeList = [];
    this.itemCount = {};
  }
  /** Stores a new item or the new state of a known one, and tells how many more there are of it. */
  protected put(record: ItemRecord): number {
    const list = this.listOf(record);
    if (!list) {
      console.error('错误的类型', cm.item[record.itemId]?.[ItemCol.kind], record.itemId);
      return 0;
    }
    const lid = record.lid.toString();
    const known = this.bagDic[lid];
    const more = record.count - (known?.itemId === record.itemId ? known.count : 0);
    if (known?.itemId === record.itemId) assign(known, record);
    else {
      if (known) this.remove(known);
      this.bagDic[lid] = record;
      this[list].push(record);
    }
    this.count(record.itemId, more);
    return more;
  }
  protected remove(record: ItemRecord): void {
    const list = this.listOf(record);
    if (list) this[list].splice(this[list].indexOf(record), 1);
    this.count(record.itemId, -record.count);
    delete this.bagDic[record.lid.toString()];
  }
}

// The groups of items that the player ticks for recycling, for the cloud trader and for resolving.
import { cm } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { BagStores } from './BagStores.ts';
import { type Groups, groupsOf, itemsOf } from './recycle.ts';

export abstract class BagGroups extends BagStores {
  /** The items of each group that can be ticked for recycling, for the cloud trader and for resolving. */
  recycleCfg: Groups = {};
  reTraderCfg: Groups = {};
  resolveCfg: Groups = {};
  /** How an item is resolved. */
  newResolve: Record<number, number> = {};
  /** The ticked groups, and the items that they take. */
  recycleLog: Record<number, 1> = {};
  canRecycle: ReadonlySet<number> = new Set();
  canReTrader: ReadonlySet<number> = new Set();
  canResolve: ReadonlySet<number> = new Set();
  /** What is chosen in the recycle window, by instance. */
  recycleLids: Record<string, Long> = {};
  get autoRecycleBoo(): boolean {
    return (-1) in this.recycleLog;
  }

  protected readGroups(): void {
    this.recycleCfg = groupsOf(1);
    this.reTraderCfg = groupsOf(2);
    this.resolveCfg = groupsOf(3);
    const rows = Object.values(cm.resolve).flatMap((group) => Object.values(group ?? {}));
    this.newResolve = Object.fromEntries(rows.map((row) => [row?.itemid, row?.type]));
  }
  updateRecycleLog(groups: readonly number[]): void {
    this.recycleLog = Object.fromEntries(groups.map((id) => [id, 1]));
    this.canRecycle = itemsOf(this.recycleCfg, groups);
    this.canReTrader = itemsOf(this.reTraderCfg, groups);
    this.canResolve = itemsOf(this.resolveCfg, groups);
    this.sendNotif('recycleGroups');
  }
}

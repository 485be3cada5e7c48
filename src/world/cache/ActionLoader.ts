// Fetches the animation sheets of figures and effects: several at once, and less the fuller the memory is.
import { resources } from '../../engine/resources.ts';
import type { Sheet } from '../../engine/sheet.ts';
import { cacheManager, clock } from '../../globals.ts';
import { Capability } from '../../shell/Capability.ts';
import { GameDefine } from '../../shell/GameDefine.ts';
import type { GameClock } from '../types.ts';
import { AnimationPlayerData } from './AnimationPlayerData.ts';

const AT_ONCE = 6;
const PAUSE = 500;
const [AGAIN, ATTEMPTS] = [2000, 6];
const WINGS = 50000;

/** Called with the animation; with nothing when it could not be had, and again when it comes later. */
export interface ActionWaiter {
  loadComplete(sourceId: string, data: AnimationPlayerData | undefined): void;
}
/** `failures` in a row make the next attempt wait until `again`. */
type Entry = { sourceId: string; model: number; action: number; completes: Set<ActionWaiter>; failures: number; again: number };

export class ActionLoader {
  private readonly _loadData = new Map<string, Entry>();
  private readonly _queue: Entry[] = [];
  /** What may wait: wings. */
  private readonly _lazyQueue: Entry[] = [];
  private running = 0;
  private _nextUpdate = 0;

  static sourceId(model: number, action: number): string {
    return `${model}_${action}`;
  }

  /** The waiter is answered at once when the sheet is there. */
  load(model: number, action: number, waiter: ActionWaiter, lazy = false): void {
    const sourceId = ActionLoader.sourceId(model, action);
    const held = cacheManager.skinCache.get(sourceId);
    if (held) return void waiter.loadComplete(sourceId, held);
    let entry = this._loadData.get(sourceId);
    if (!entry) {
      entry = { sourceId, model, action, completes: new Set(), failures: 0, again: 0 };
      this._loadData.set(sourceId, entry);
      (lazy ? this._lazyQueue : this._queue).push(entry);
    }
    entry.completes.add(waiter);
    if (entry.failures) waiter.loadComplete(sourceId, undefined);
    this.loadNextData();
  }
  /** It is not wanted any more. */
  cancel(model: number, action: number, waiter: ActionWaiter): void {
    this._loadData.get(ActionLoader.sourceId(model, action))?.completes.delete(waiter);
  }
  update({ totalGameTime: now }: GameClock): void {
    if (now < this._nextUpdate) return;
    this._nextUpdate = now + PAUSE;
    for (const entry of this._loadData.values()) {
      if (!entry.again || entry.again > now) continue;
      entry.again = 0;
      this._queue.push(entry);
    }
    this.loadNextData();
  }

  private loadNextData(): void {
    while (this.running < AT_ONCE) {
      const entry = this.next(this._queue, Capability.ActionCacheMax) ?? this.next(this._lazyQueue, Capability.LazyCacheMax);
      if (!entry) return;
      this.fetch(entry);
    }
  }
  private next(queue: Entry[], budget: number): Entry | undefined {
    if ((queue === this._lazyQueue || Capability.mobileUI) && cacheManager.cacheSize > 2 * budget) return undefined;
    for (let entry = queue.shift(); entry; entry = queue.shift()) {
      if (!entry.completes.size) {
        this._loadData.delete(entry.sourceId);
        continue;
      }
      if (queue === this._lazyQueue && entry.model > WINGS && cacheManager.cacheSize >= Capability.WingCacheMax) {
        queue.push(entry);
        return undefined;
      }
      return entry;
    }
    return undefined;
  }
  private async fetch(entry: Entry): Promise<void> {
    this.running++;
    const url = `action/${entry.model}/${entry.action}`;
    const sheet = await resources.load(url, 'sheet').catch(() => undefined);
    this.running--;
    this.arrived(entry, sheet, url);
    // Beyond the budget the next one waits for the next look at the queue.
    if (cacheManager.cacheSize < Capability.ActionLoadSlow) this.loadNextData();
  }
  private arrived(entry: Entry, sheet: Sheet | undefined, url: string): void {
    const { sourceId, model, action, completes } = entry;
    // After a short absence of its host a figure comes all the same; what is never there is asked for less and less.
    if (sheet || ++entry.failures > ATTEMPTS) this._loadData.delete(sourceId);
    else entry.again = clock.now + AGAIN * 2 ** entry.failures;
    const data = sheet && new AnimationPlayerData(sourceId, model, action, sheet, url);
    if (data) cacheManager.skinCache.add(sourceId, data, data.cacheSize, clock.now + Capability.SKIN_TIME_OUT);
    else if (!GameDefine.logstr.includes(model)) GameDefine.logstr.push(model);
    for (const waiter of completes) waiter.loadComplete(sourceId, data);
  }
}

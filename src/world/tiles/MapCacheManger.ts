// The sheets of the ground that have come, with how many tiles show each; idle ones go after a while, all of them with their map.
import { resources } from '../../engine/resources.ts';
import type { Sheet } from '../../engine/sheet.ts';
import { clock } from '../../globals.ts';
import { GameDefine } from '../../shell/GameDefine.ts';

const IDLE_MS = 500_000;
/** `outtime`: since when nothing shows it. */
type MapCacheItem = { sp: Sheet; isuse: number; url: string; outtime: number };

export class MapCacheManger {
  readonly sources = new Map<string, MapCacheItem>();

  setSource(id: string, sp: Sheet, url: string): void {
    this.sources.set(id, { sp, isuse: 0, url, outtime: clock.now });
  }
  /** One tile more shows it. */
  useOneSource(id: string): Sheet | undefined {
    const item = this.sources.get(id);
    if (item) item.isuse++;
    return item?.sp;
  }
  giveBack(id: string): void {
    const item = this.sources.get(id);
    if (item && --item.isuse === 0) item.outtime = clock.now;
  }
  /** Idle ones go in time, or at once while there are too many. */
  checksourceByTime(): void {
    for (const [id, { isuse, url, outtime }] of this.sources) {
      if (isuse > 0 || (outtime + IDLE_MS >= clock.now && this.sources.size <= GameDefine.MAX_MAP_CACHE)) continue;
      resources.release(url);
      this.sources.delete(id);
    }
  }
  clearAll(): void {
    for (const { url } of this.sources.values()) resources.release(url);
    this.sources.clear();
  }
}

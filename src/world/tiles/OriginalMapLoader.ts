// Fetches the sheets of the ground: several at once, what is nearest to the middle of the view first.
import { resources } from '../../engine/resources.ts';
import type { Sheet } from '../../engine/sheet.ts';
import { clock, mapCacheManger } from '../../globals.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import type { OriginalTile } from './OriginalTile.ts';

const AT_ONCE = 6;
const SHEET = 60;
/** Until what could not be had is asked for again. */
const AGAIN = 5000;
type Request = { id: string; url: string; waiting: Set<OriginalTile>; running: boolean };

export class OriginalMapLoader {
  /** The middle of the view in map pixels. */
  readonly middle = { x: 0, y: 0 };
  private readonly requests = new Map<string, Request>();
  private running = 0;

  load(id: string, tile: OriginalTile): void {
    const request = this.requests.get(id) ?? { id, url: ResUrl.url(id, SHEET), waiting: new Set(), running: false };
    this.requests.set(id, request);
    request.waiting.add(tile);
  }
  /** The tile has another picture now, or none. */
  forget(id: string, tile: OriginalTile): void {
    const request = this.requests.get(id);
    request?.waiting.delete(tile);
    if (request && !request.running && !request.waiting.size) this.requests.delete(id);
  }
  /** Starts what there is room for; called when a whole pass has said what it wants. */
  loadNext(): void {
    while (this.running < AT_ONCE) {
      const next = this.nearest();
      if (!next) return;
      this.fetch(next);
    }
  }
  /** The map has gone: what is still on its way is dropped when it comes. */
  clearAllLoad(): void {
    this.requests.clear();
  }

  private nearest(): Request | undefined {
    let best: Request | undefined;
    let least = Number.POSITIVE_INFINITY;
    for (const request of this.requests.values()) {
      if (request.running) continue;
      for (const tile of request.waiting) {
        const far = (tile.x * 48 - this.middle.x) ** 2 + (tile.y * 32 - this.middle.y) ** 2;
        if (far < least) [best, least] = [request, far];
      }
    }
    return best;
  }
  private async fetch(request: Request): Promise<void> {
    request.running = true;
    this.running++;
    const sheet = await resources.load(request.url, 'sheet').catch(() => console.error(`资源加载失败${request.id}`));
    this.running--;
    this.arrived(request, sheet || undefined);
    this.loadNext();
  }
  private arrived(request: Request, sheet: Sheet | undefined): void {
    const { id, url, waiting } = request;
    const current = this.requests.get(id);
    if (current !== request) {
      // Asked for by a map that has gone; the present one may want it all the same.
      if (!current && !mapCacheManger.sources.has(id)) resources.release(url);
      return;
    }
    if (!sheet) {
      // After a short absence of its host the ground comes all the same.
      clock.after(AGAIN, () => {
        request.running = false;
        this.loadNext();
      });
      return;
    }
    this.requests.delete(id);
    mapCacheManger.setSource(id, sheet, url);
    for (const tile of waiting) tile.resetSource();
  }
}

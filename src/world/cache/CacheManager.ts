// What the world holds in memory, and the sweeps that free it in turn.
import { resources } from '../../engine/resources.ts';
import { audioManager, clock, mapCacheManger } from '../../globals.ts';
import { Capability } from '../../shell/Capability.ts';
import type { GameClock } from '../types.ts';
import type { AnimationPlayerData } from './AnimationPlayerData.ts';
import { CacheCollection } from './CacheCollection.ts';

const PAUSE = 2000;

export const isEffect = (model: number): boolean => model >= 10000 && model < 20000;

export class CacheManager {
  enabled = true;
  /** Animation sheets. */
  readonly skinCache = new CacheCollection<AnimationPlayerData>();
  private _nextUpdate = 0;
  private _count = 0;

  /** Bytes. */
  get cacheSize(): number {
    return this.skinCache.size;
  }
  addReference(sourceId: string): void {
    this.skinCache.addReference(sourceId);
  }
  removeReference(sourceId: string, model: number): void {
    const { ActionLoadSlow, IMPERATIVE_TIME, EFFECT_TIME_OUT, SKIN_TIME_OUT } = Capability;
    const keep = this.cacheSize > ActionLoadSlow ? IMPERATIVE_TIME : isEffect(model) ? EFFECT_TIME_OUT : SKIN_TIME_OUT;
    this.skinCache.removeReferenceT(sourceId, clock.now + keep);
  }

  update({ totalGameTime: now }: GameClock): void {
    if (!this.enabled || now < this._nextUpdate) return;
    this._nextUpdate = now + PAUSE;
    this._count = (this._count % 3) + 1;
    if (this._count === 1) this.skinCache.clearSomeByTime(this.skinCache.length > 100 ? 30 : 20, now);
    if (this._count === 2) mapCacheManger.checksourceByTime();
    if (this._count === 3) {
      resources.sweep(Capability.ImageMaxCache, Capability.CLEAR_MAX_NUM);
      audioManager.checkClearOldBgm();
    }
  }
}

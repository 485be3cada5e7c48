// The effects that a role wears: each has its place, and a new one takes the place of the old.
import { sceneEffectManager } from '../globals.ts';
import type { Entity } from './Entity.ts';
import type { SceneEffect } from './types.ts';

export type Worn = 'lightRing' | 'jianzhen' | 'zhenfa' | 'junX' | 'owner';

export class AppearanceEffects {
  private readonly worn = new Map<Worn, SceneEffect>();
  private readonly entity: Entity;

  constructor(entity: Entity) {
    this.entity = entity;
  }
  has(place: Worn): boolean {
    return this.worn.has(place);
  }
  /** Without an effect the place is empty. `scale` in per cent. */
  set(place: Worn, effectId?: number, x = 0, y = 0, scale?: number): void {
    this.worn.get(place)?.die();
    this.worn.delete(place);
    const effect = effectId && sceneEffectManager.addEntityEffect(this.entity, effectId, x, y, -1, 0, 0, scale);
    if (effect) this.worn.set(place, effect);
  }
  clear(): void {
    for (const place of [...this.worn.keys()]) this.set(place);
  }
}

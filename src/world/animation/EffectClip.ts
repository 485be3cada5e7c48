// The picture of an effect: plays the frames of its model, once, several times or for ever.
import { Sprite, Texture } from 'pixi.js';
import { actionLoader, cacheManager } from '../../globals.ts';
import type { ActionWaiter } from '../cache/ActionLoader.ts';
import type { AnimationPlayerData } from '../cache/AnimationPlayerData.ts';
import { isEffect } from '../cache/CacheManager.ts';
import { Action } from './actions.ts';

export class EffectClip extends Sprite implements ActionWaiter {
  private readonly model: number;
  /** Beasts and people stand there, too. */
  private readonly action: number;
  /** −1: for ever. */
  private readonly rounds: number;
  private data: AnimationPlayerData | undefined;
  private elapsed = 0;
  private over = false;

  constructor(model: number, rounds = -1) {
    const light = isEffect(model);
    super({ texture: Texture.EMPTY, eventMode: 'none', blendMode: light ? 'add' : 'normal' });
    this.model = model;
    this.rounds = rounds;
    this.action = light ? Action.stand : Action.posed;
    actionLoader.load(model, this.action, this);
  }
  loadComplete(sourceId: string, data: AnimationPlayerData | undefined): void {
    if (this.destroyed) return;
    this.data = data;
    if (!data) this.over = true;
    else cacheManager.addReference(sourceId);
  }
  /** False when it has ended. */
  advance(ms: number): boolean {
    if (!this.data) return !this.over;
    const { sheet } = this.data;
    const { count, time, ox, oy, width, height } = sheet.about;
    const frame = Math.floor(this.elapsed / time);
    this.elapsed += ms;
    if (this.rounds >= 0 && frame >= count * this.rounds) return false;
    const texture = sheet.frames[frame % count] as Texture;
    if (this.texture !== texture) {
      this.texture = texture;
      this.anchor.set(ox / width, oy / height);
    }
    return true;
  }
  /** It has not begun: its pictures are still on the way. */
  get waits(): boolean {
    return !this.data;
  }
  override destroy(): void {
    if (this.destroyed) return;
    if (this.data) cacheManager.removeReference(this.data.sourceid, this.model);
    else actionLoader.cancel(this.model, this.action, this);
    this.data = undefined;
    super.destroy();
  }
}

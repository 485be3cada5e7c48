// The picture of an effect: plays the frames of its model, once, several times or for ever.
import { Sprite, Texture } from 'pixi.js';
import { actionLoader, cacheManager } from '../../globals.ts';
import type { ActionWaiter } from '../cache/ActionLoader.ts';
import type { AnimationPlayerData } from '../cache/AnimationPlayerData.ts';
import { isEffect } from '../cache/CacheManager.ts';

/** Beasts and people stand there, too: seen from the front, a tail stands on its head. */
const HALF_TURNED = 1;

export class EffectClip extends Sprite implements ActionWaiter {
  private readonly model: number;
  private readonly turn: number;
  /** −1: for ever. */
  private readonly rounds: number;
  private data: AnimationPlayerData | undefined;
  private elapsed = 0;
  private over = false;

  constructor(model: number, rounds = -1) {
    const light = isEffect(model);
    super({ texture: Texture.EMPTY, eventMode: 'none', blendMode: light ? 'add' : 'normal' });
    this.model = model;
    this.turn = light ? 0 : HALF_TURNED;
    this.rounds = rounds;
    actionLoader.load(model, 0, this);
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
    const texture = sheet.frames[this.turn * count + (frame % count)] as Texture;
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
    else actionLoader.cancel(this.model, 0, this);
    this.data = undefined;
    super.destroy();
  }
}

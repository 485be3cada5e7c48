// A bar over a head.
import type { Particle } from 'pixi.js';
import { type Bar, bar } from './bars.ts';
import type { Cloud } from './Cloud.ts';

export class InfoBar {
  /** Above the feet. */
  up = 0;
  private readonly cloud: Cloud;
  private readonly kind: Bar;
  private share = 0;
  private picture: Particle | null = null;

  constructor(cloud: Cloud, kind: Bar) {
    this.cloud = cloud;
    this.kind = kind;
  }
  /** How much of it is full, from 0 to 1. */
  set(share: number): void {
    this.share = share;
    if (this.picture) this.cloud.turn(this.picture, bar(this.kind, share));
  }
  get visible(): boolean {
    return this.picture !== null;
  }
  set visible(on: boolean) {
    if (on) this.picture ??= this.cloud.add(bar(this.kind, this.share));
    else if (this.picture) {
      this.cloud.removeParticle(this.picture);
      this.picture = null;
    }
  }
  place(x: number, y: number): void {
    if (!this.picture) return;
    this.picture.x = x;
    this.picture.y = y - this.up;
  }
}

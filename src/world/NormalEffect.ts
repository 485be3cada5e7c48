// An animated effect that runs: stays where it was put, or goes with its target.
import { audioManager, cm, gameSceneManager } from '../globals.ts';
import { GameDefine } from '../shell/GameDefine.ts';
import { EffectClip } from './animation/EffectClip.ts';
import type { Entity } from './Entity.ts';
import { Layer } from './layers.ts';
import type { SceneEffect } from './types.ts';

let last = 0;

export class NormalEffect implements SceneEffect {
  readonly id = ++last;
  x = 0;
  y = 0;
  gridX?: number;
  gridY?: number;
  readonly animation: EffectClip;
  protected target: Entity | null = null;
  private readonly sound: number;
  private readonly once: boolean;
  private startAt: number;
  private waited = 0;
  private started = false;
  over = false;
  /** Too far away to be heard. */
  far = false;
  /** From where it was put to where its picture lies. */
  dx = 0;
  dy = 0;

  /** `startAt` by the clock; 0 at once. */
  constructor(effectId: number, layerId: number, loop: number, startAt: number, sound = 0, scale = 100) {
    const row = cm.effect[effectId];
    this.animation = new EffectClip(row?.model ?? 0, loop);
    this.animation.scale.set((scale * (row?.scale ?? 100)) / 10000);
    this.animation.visible = false;
    gameSceneManager.getLayer(row?.flat ? Layer.below : layerId).addChild(this.animation);
    this.dx = -(row?.ox ?? 0);
    this.dy = -(row?.oy ?? 0);
    this.once = loop >= 0;
    this.startAt = startAt;
    this.sound = sound || (row?.sound ?? 0);
  }
  get rotation(): number {
    return this.animation.angle;
  }
  set rotation(degrees: number) {
    this.animation.angle = degrees;
  }
  /** Follows the target from now on, and ends with it. */
  setTarget(entity: Entity): void {
    this.target?.removeEffect(this);
    this.target = entity;
    entity.addEffect(this);
    this.draw();
  }
  start(): void {
    if (this.started) return;
    this.started = true;
    this.animation.visible = true;
    if (this.sound && !this.far) audioManager.playSound(this.sound);
    this.draw();
  }
  update(now: number, ms: number): void {
    if (!this.started) {
      if (now < this.startAt) return;
      this.start();
    }
    if (this.animation.waits) this.waited += ms;
    // A flash whose pictures come late would only confuse.
    const late = this.once && this.waited > GameDefine.Effect_Wait_Time;
    if (late || !this.animation.advance(ms)) this.die();
    else this.draw();
  }
  protected draw(): void {
    const { target } = this;
    if (target) {
      this.x = target.x;
      this.y = target.y;
      this.animation.visible = this.started && target.inView && !target.hidden;
    }
    const at = target?.display ?? this;
    this.animation.position.set(at.x + this.dx, at.y + this.dy);
  }
  die(): void {
    if (this.over) return;
    this.over = true;
    this.target?.removeEffect(this);
    this.animation.destroy();
  }
}

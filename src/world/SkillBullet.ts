import type { Entity } from './Entity.ts';
import { NormalEffect } from './NormalEffect.ts';

/** Pixels a millisecond. */
const SPEED = 0.9;

export class SkillBullet extends NormalEffect {
  private toX = 0;
  private toY = 0;
  private prey: Entity | null = null;
  private lift = 0;
  private landed = () => {};

  /** `lift`: how far above the feet it flies. */
  aim(prey: Entity | null, toX: number, toY: number, lift: number, landed: () => void): void {
    Object.assign(this, { prey, toX, toY, lift, landed });
    this.turn();
  }
  private goal(): { x: number; y: number } {
    if (this.prey?.inView) Object.assign(this, { toX: this.prey.x, toY: this.prey.y });
    return { x: this.toX, y: this.toY - this.lift };
  }
  private turn(): void {
    const { x, y } = this.goal();
    this.rotation = (Math.atan2(y - this.y, x - this.x) * 180) / Math.PI;
  }
  override update(now: number, ms: number): void {
    const { x, y } = this.goal();
    const [dx, dy] = [x - this.x, y - this.y];
    const way = Math.hypot(dx, dy);
    const step = SPEED * ms;
    if (this.animation.visible) {
      if (way <= step) {
        this.die();
        return;
      }
      this.x += (dx / way) * step;
      this.y += (dy / way) * step;
      this.turn();
    }
    super.update(now, ms);
  }
  override die(): void {
    if (this.over) return;
    super.die();
    this.landed();
  }
}

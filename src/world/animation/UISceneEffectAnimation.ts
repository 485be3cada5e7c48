// An effect of the scene inside a window, or over a head.
import type { Container } from 'pixi.js';
import { clock, cm } from '../../globals.ts';
import { EffectClip } from './EffectClip.ts';

export class UISceneEffectAnimation {
  animal: EffectClip | null = null;

  init(parent: Container, effectId: number, scale?: number): void {
    this.die();
    const row = cm.effect[effectId];
    if (!row) return;
    this.animal = parent.addChild(new EffectClip(row.model));
    this.animal.scale.set((scale ?? row.scale ?? 100) / 100);
    clock.frame.add(this.tick);
  }
  private readonly tick = (ms: number): void => {
    if (this.animal?.destroyed !== false) this.die();
    else this.animal.advance(ms);
  };
  get x(): number {
    return this.animal?.x ?? 0;
  }
  set x(x: number) {
    if (this.animal) this.animal.x = x;
  }
  get y(): number {
    return this.animal?.y ?? 0;
  }
  set y(y: number) {
    if (this.animal) this.animal.y = y;
  }
  die(): void {
    clock.frame.delete(this.tick);
    this.animal?.destroy();
    this.animal = null;
  }
  dispose(): void {
    this.die();
  }
}

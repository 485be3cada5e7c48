// An effect of the scene inside a window, or over a head.
import { type Container, type PointData, type Size, Texture } from 'pixi.js';
import { clock, cm } from '../../globals.ts';
import { EffectClip } from './EffectClip.ts';

export class UISceneEffectAnimation {
  animal: EffectClip | null = null;
  private readonly resized: (() => void) | undefined;

  /** `resized` is called when its pictures have come. */
  constructor(resized?: () => void) {
    this.resized = resized;
  }

  init(parent: Container, effectId: number, scale?: number): void {
    this.die();
    const row = cm.effect[effectId];
    if (!row) return;
    this.animal = parent.addChild(new EffectClip(row.model));
    this.animal.scale.set((scale ?? row.scale ?? 100) / 100);
    clock.frame.add(this.tick);
  }
  private readonly tick = (ms: number): void => {
    const { animal } = this;
    if (animal?.destroyed !== false) {
      this.die();
      return;
    }
    const { width } = animal;
    animal.advance(ms);
    if (animal.width !== width) this.resized?.();
  };
  get width(): number {
    return this.animal?.width ?? 0;
  }
  /** Lies where a picture lies, in its size. */
  cover({ x, y, width, height }: PointData & Size): void {
    const { animal } = this;
    if (!animal) return;
    const { anchor, texture } = animal;
    animal.visible = texture !== Texture.EMPTY;
    animal.scale.set(width / texture.width, height / texture.height);
    animal.position.set(x + (anchor.x - 0.5) * width, y + (anchor.y - 0.5) * height);
  }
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

// The soft shadows under everybody's feet.
import type { Particle } from 'pixi.js';
import { gameSceneManager } from '../globals.ts';
import { shadow } from './animation/shadow.ts';

export class Shadow {
  private readonly picture: Particle;

  constructor(scale = 1) {
    this.picture = gameSceneManager.shadowLayer.shadows.add(shadow(), scale);
  }
  place(x: number, y: number): void {
    this.picture.x = x;
    this.picture.y = y;
  }
  dispose(): void {
    gameSceneManager.shadowLayer.shadows.removeParticle(this.picture);
  }
}

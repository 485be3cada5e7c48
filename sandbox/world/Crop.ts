// Something to gather, as it stands on a map: it minds nobody, and nobody can hurt it.
import { Monster } from './Monster.ts';

export class Crop extends Monster {
  override get sheltered(): boolean {
    return true;
  }
  /** Somebody has it now. */
  take(): void {
    this.life.hp = 0;
    this.lie(this.scene.game.now, 0);
  }
  override think(now: number): void {
    if (this.dead) this.rot(now);
  }
}

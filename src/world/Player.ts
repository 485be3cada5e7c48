// A player's character, the own one and all others.
import { Entity } from './Entity.ts';
import type { PlayerObject } from './GameObject.ts';

export class Player extends Entity {
  get playerObject(): PlayerObject {
    return this.gameObject as PlayerObject;
  }
  /** −1 leaves a title as it is. */
  updateTitle(_title: number, _title1: number, _title2: number): void {}
  updateShenMo(_icon?: string): void {}
  checkDuplicateEntityEff(): void {}
}

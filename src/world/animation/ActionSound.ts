// The sound of an action.
import { audioManager, clock } from '../../globals.ts';

/** A beast that runs makes no more noise than this. */
const PAUSE = 400;

export class ActionSound {
  private next = 0;
  readonly name: number;
  /** 0 is always heard, 1 only now and then. */
  readonly mode: number;
  readonly flag: boolean;
  /** Per cent of the times that it is heard. */
  readonly chance: number;
  constructor(name: number, mode: number, flag: boolean, chance = 100) {
    this.name = name;
    this.mode = mode;
    this.flag = flag;
    this.chance = chance;
  }
  start(): void {
    if (clock.now < this.next || Math.random() * 100 >= this.chance) return;
    if (this.mode) this.next = clock.now + PAUSE;
    audioManager.playSound(this.name);
  }
}

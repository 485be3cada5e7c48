// Tells a tap on a key from a finger that is drawn away from where it began.
import type { FederatedPointerEvent, PointData } from 'pixi.js';
import type { Box } from '../../engine/box.ts';
import { follow } from '../../ui/finger.ts';

/** So far away it is no tap any more. */
const DRAG = 24;

export class Gesture {
  /** The last touch was drawn away: the tap that follows presses nothing. */
  moved = false;
  private readonly owner: Box;
  constructor(owner: Box) {
    this.owner = owner;
  }
  /** Both are called only for what is no tap; `end` gets how far it went. */
  begin(from: FederatedPointerEvent, move: (at: PointData) => void, end: (dx: number, dy: number) => void): void {
    const { x, y } = from.global.clone();
    this.moved = false;
    const check = ({ global }: FederatedPointerEvent) => {
      this.moved ||= Math.hypot(global.x - x, global.y - y) > DRAG;
      return this.moved;
    };
    follow(
      this.owner,
      from,
      (touch) => check(touch) && move(touch.global),
      (touch) => check(touch) && end(touch.global.x - x, touch.global.y - y),
    );
  }
}

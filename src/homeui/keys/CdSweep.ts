// The shade over a key that cools down: a full round at first, then ever less of it, clockwise from the top.
import { Graphics } from 'pixi.js';
import { Box } from '../../engine/box.ts';
import { clock } from '../../globals.ts';

const TOP = -Math.PI / 2;
/** As many as one can see: each is drawn anew. */
const STEPS = 120;

export class CdSweep extends Box {
  private readonly shade = new Graphics();
  private readonly radius: number;
  private share = 0;

  /** Its middle is that of the key. */
  constructor(radius: number) {
    super();
    this.radius = radius;
    this.measurable = false;
    this.addChild(this.shade);
  }
  get left(): number {
    return this.share;
  }
  /** From 1 to 0. */
  set left(left: number) {
    const isSame = Math.ceil(left * STEPS) === Math.ceil(this.share * STEPS);
    this.share = left;
    if (isSame) return;
    this.shade.clear();
    if (left <= 0) return;
    const end = TOP + Math.PI * 2;
    this.shade.moveTo(0, 0).arc(0, 0, this.radius, end - left * Math.PI * 2, end);
    this.shade.closePath().fill({ color: 0x0a0603, alpha: 0.66 });
  }
  /** `from` is the share that is left. */
  run(ms: number, from = 1): void {
    this.stop();
    this.left = from;
    clock.tween(this as { left: number }).to({ left: 0 }, ms);
  }
  stop(): void {
    clock.stopTweens(this);
    this.left = 0;
  }
}

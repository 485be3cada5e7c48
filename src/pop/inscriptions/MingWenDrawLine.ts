// The player cuts a stone by drawing a line across it.
import { Graphics } from 'pixi.js';
import { Box } from '../../engine/box.ts';
import { clock, gd } from '../../globals.ts';
import { partOf } from '../../kit/skin.ts';
import { follow } from '../../ui/finger.ts';

/** A shorter line is a tap. */
const SHORTEST = 80;

export class MingWenDrawLine extends Box {
  private readonly line = new Graphics();

  protected override createChildren(): void {
    this.touchEnabled = true;
    this.addChild(this.line);
    this.on('pointerdown', (touch) => {
      const from = this.toLocal(touch.global);
      let to = from;
      clock.stopTweens(this.line);
      follow(
        this,
        touch,
        ({ global }) => {
          to = this.toLocal(global);
          this.line.clear().moveTo(from.x, from.y).lineTo(to.x, to.y).stroke({ width: 5, color: 0xfff1c0, cap: 'round' });
          this.line.alpha = 1;
        },
        () => {
          clock.tween(this.line).to({ alpha: 0 }, 300);
          if (Math.hypot(to.x - from.x, to.y - from.y) >= SHORTEST) gd.forge.sendNotif('cutDrawn');
        },
      );
    });
  }
}
export const drawLine = partOf(MingWenDrawLine);

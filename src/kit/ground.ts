// The dark ground of a question: it dims what lies behind and keeps touches from it.
import { Graphics } from 'pixi.js';
import { Box } from '../engine/box.ts';

export class Ground extends Box {
  protected override createChildren(): void {
    // Larger than any stage, it takes no room in the layout. What isn't measurable is never touched: that goes for the picture only.
    this.width = this.height = 0;
    this.touchEnabled = true;
    this.addChild(new Graphics().rect(-2000, -2000, 6000, 5000).fill({ color: 0, alpha: 0.5 })).measurable = false;
  }
  override containsPoint(): boolean {
    return this.touchEnabled;
  }
}

// A key of the desktop layout: smaller, and with the letter that presses it.
import { assign } from '../../engine/assign.ts';
import { cm, gd } from '../../globals.ts';
import { Label } from '../../kit/label.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { splitNum } from '../../utils/packed.ts';
import { H5Shortcutkey } from '../keys/H5Shortcutkey.ts';

export class Shortcutkey extends H5Shortcutkey {
  letter = '';
  protected override readonly size = 44;
  protected override readonly ground = 'cell';
  protected override readonly named = false;
  override awaits = true;

  protected override createChildren(): void {
    super.createChildren();
    this.addChild(assign(new Label(), { text: this.letter, x: 4, y: 2, size: 11, color: 'heading' }));
  }
  protected override shown(rest: number): number {
    return Math.max(rest, splitNum(cm.global[GlobalId.shownCooldowns]?.value, '#')[gd.player.career - 1] ?? 0);
  }
  /** Only its own cool-down is shown. */
  override startShareCD(): void {}
}

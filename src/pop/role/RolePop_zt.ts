// How far a role has come, a line for each growth system.
import type { Note } from '../../data/notifications.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';
import { PAGE } from './RolePop_zb.skin.ts';
import { type Line, linesOf, standingOf } from './standing.ts';

/** Whatever rises brings attributes. */
const REDRAWS = new Set<Note>(['level', 'heroLevel', 'attributes', 'heroAttributes']);

const HEIGHT = 58;
const StateRowSkin = skin(
  { width: PAGE.width, height: HEIGHT },
  {
    bg: image('cell', { width: PAGE.width, height: HEIGHT, grid: 8 }),
    icon: image('', { x: 12, y: 11, width: 36, height: 36 }),
    txt_name: label('', { x: 64, height: HEIGHT, valign: 'middle', color: 'quiet' }),
    txt_value: label('', { x: 150, width: PAGE.width - 166, height: HEIGHT, valign: 'middle', align: 'right', size: 18, color: 'heading' }),
  },
);
class StateRow extends skinned(Renderer<Line>, StateRowSkin) {
  protected override dataChanged(): void {
    this.icon.source = this.data.icon;
    this.txt_name.text = this.data.name;
    this.txt_value.text = this.data.text;
  }
}

const RolePop_ztSkin = skin(PAGE, { lines: list(StateRow, { y: 8, gap: 6 }) });
export class RolePop_zt extends skinned(UIBase, RolePop_ztSkin) {
  /** Not another player's. */
  protected readonly own: boolean = true;

  protected override refr(): void {
    if (this.own) this.bindSubject(gd.player, gd.hero);
    this.draw();
  }
  override update(id: Note): void {
    if (REDRAWS.has(id)) this.draw();
  }
  private draw(): void {
    const standing = standingOf(this.own, this.heroType);
    this.lines.items = standing ? linesOf(standing, this.heroType) : [];
  }
}
export class OtherRolePop_zt extends RolePop_zt {
  protected override readonly own = false;
}

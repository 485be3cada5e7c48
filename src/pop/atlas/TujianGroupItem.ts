// A group of the atlas in the list of all of them.
import { assign } from '../../engine/assign.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';

export const ROW = { width: 236, height: 60 };
export type Entry = { group: number; role: number };
export class TujianGroupItem extends skinned(
  Renderer<Entry>,
  skin(ROW, {
    bg: image('cell', { ...ROW, grid: 8 }),
    icon: image('', { x: 8, y: 2, width: 45, height: 56 }),
    txt_name: label('', { x: 62, width: 130, height: ROW.height, valign: 'middle' }),
    txt_level: label('', { x: 160, width: ROW.width - 172, height: ROW.height, valign: 'middle', align: 'right', size: 14 }),
  }),
) {
  protected override dataChanged(): void {
    const { group, role } = this.data;
    const row = gd.illustration.getTujianCfgByGroup(group, role);
    const active = gd.illustration.isActived1(group, role);
    this.icon.source = row?.icon ?? '';
    this.icon.alpha = active ? 1 : 0.4;
    this.txt_name.text = row?.name;
    assign(this.txt_level, { text: active ? `${row?.level}级` : '未激活', color: active ? 'good' : 'quiet' });
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

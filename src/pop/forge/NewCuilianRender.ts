// A slot that can be tempered, and the lines of a suit.
import type { ReinForceVo } from '../../data/ForgeData.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { updateHint } from '../../ui/marks.ts';
import { pictureOf, temperingOf } from './tempering.ts';

const CELL = 60;
const JLForceRenderSkin = skin(
  { width: CELL, height: CELL },
  {
    bg: image('cell', { width: CELL, height: CELL, grid: 8 }),
    img: image('', { x: 6, y: 2, width: 48, height: 48 }),
    txt_level: label('', { y: 40, width: CELL - 4, align: 'right', size: 14, color: 'good' }),
    img_sel: image('com_selectImg3', { x: -1, y: -1, width: CELL + 2, height: CELL + 2, visible: false }),
  },
);
export class NewCuilianRender extends skinned(Renderer<ReinForceVo>, JLForceRenderSkin) {
  protected override dataChanged(): void {
    const { index, level, cindex, roletype } = this.data;
    const isOpen = temperingOf(index, roletype).next?.isOpen ?? true;
    this.img.source = pictureOf(cindex, roletype);
    this.img.alpha = isOpen ? 1 : 0.35;
    this.txt_level.text = `+${level}`;
    this.txt_level.visible = isOpen;
    updateHint(this, gd.forge.checkRefineHint(cindex, roletype), -2, 4);
  }
  protected override selectedChanged(): void {
    this.img_sel.visible = this.selected;
  }
}

export type Line = readonly [name: string, value: string];
export class rolezs_Item1 extends skinned(
  Renderer<Line>,
  skin({ width: 224, height: 26 }, { txt_name: label('', { size: 15 }), txt_value: label('', { x: 96, size: 15 }) }),
) {
  protected override dataChanged(): void {
    [this.txt_name.markup, this.txt_value.markup] = this.data;
  }
}

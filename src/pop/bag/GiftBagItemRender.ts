// A reward of the gift box: its cell, and a name that runs when it is too long.
import { itemCell } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import type { GridData } from '../../data/items/GridData.ts';
import { assign } from '../../engine/assign.ts';
import { clock } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';

const WIDTH = 120;
export const GiftBagItemRendererSkin = skin(
  { width: WIDTH, height: 116 },
  {
    bg: image('cell', { width: WIDTH, height: 116, grid: 8 }),
    img_select: image('com_selectImg3', { width: WIDTH, height: 116, grid: 8, visible: false }),
    rect: group({ y: 10, width: WIDTH, height: 24 }, { txt_name: label('', { size: 15 }) }),
    cell: itemCell({ x: (WIDTH - 60) / 2, y: 45 }),
  },
);
export class GiftBagItemRender extends skinned(Renderer<Partial<GridData>>, GiftBagItemRendererSkin) {
  protected override createChildren(): void {
    super.createChildren();
    this.rect.crop((shape) => shape.rect(0, 0, WIDTH, 24));
  }
  protected override dataChanged(): void {
    const { txt_name } = this;
    this.cell.data = this.data;
    assign(txt_name, itemName(this.data.itemId));
    clock.stopTweens(txt_name);
    const width = txt_name.textWidth;
    txt_name.x = width > WIDTH ? 0 : (WIDTH - width) / 2;
    if (width > WIDTH) clock.tween(txt_name).to({ x: -width }, 4000).to({ x: width }, 0).to({ x: 0 }, 3000).loop();
  }
  protected override selectedChanged(): void {
    this.img_select.visible = this.selected;
  }
}

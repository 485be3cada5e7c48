// A place in what is to be devoured: a plus sign, or an item that a tap takes out again.
import { itemCell } from '../../controls/cells.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';

export type Devoured = { itemId: number; count: number } | null;
const DevourItem = skin(
  { width: 60, height: 60 },
  {
    im_selectbg: image('cell', { width: 60, height: 60 }),
    img_add: image('btn-add', { x: 18, y: 18, width: 24, height: 24, alpha: 0.5 }),
    cell: itemCell({ touchEnabled: false }),
  },
);
export class DevouritemRender extends skinned(Renderer<Devoured>, DevourItem) {
  protected override dataChanged(): void {
    const { data } = this;
    this.img_add.visible = this.im_selectbg.visible = !data;
    this.cell.visible = !!data;
    this.cell.touchEnabled = false;
    if (data) this.cell.data = GridFactory.createItemGridVo(data.itemId, undefined, data.count);
  }
}

// A rank of the special fire; those that are still to come are grey.
import { itemCell } from '../../controls/cells.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { grey } from '../../engine/filters.ts';
import { gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { SpecialFireRow } from '../../tables/crafts.ts';
import { pairs } from '../../utils/packed.ts';

export const FIRE_ROW = { width: 236, height: 100 };
const YihuoRenderSkin = skin(FIRE_ROW, {
  grp_c: group(
    {},
    {
      bg: image('cell', { ...FIRE_ROW, grid: 8 }),
      cell: itemCell({ x: 20, y: 20 }),
      txt_name: label('', { x: 96, width: 132, height: FIRE_ROW.height, valign: 'middle', size: 18, color: 'heading' }),
    },
  ),
  img_select: image('com_selectImg3', { ...FIRE_ROW, grid: 8, visible: false }),
});
export class YihuoRender extends skinned(Renderer<SpecialFireRow>, YihuoRenderSkin) {
  protected override dataChanged(): void {
    const { type, hero, typename, product } = this.data;
    const [[itemId, count] = [0, 0]] = pairs(product);
    const reached = type <= gd.yihuo.getYiHuorank(hero);
    this.txt_name.text = typename;
    this.cell.data = GridFactory.createItemGridVo(itemId, undefined, count);
    this.grp_c.filters = reached ? null : [grey()];
    this.touchChildren = reached;
  }
  protected override selectedChanged(): void {
    this.img_select.visible = this.selected;
  }
}

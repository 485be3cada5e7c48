import { itemCell } from '../../controls/cells.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { checkBox, group, image, label, list, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Capability } from '../../shell/Capability.ts';
import { ItemCol } from '../../tables/items.ts';
import { explains } from '../../ui/explains.ts';
import { popSkin } from '../../ui/popSkin.ts';

const ITEM_TIP = 1;
export const MAP = { width: 604, height: 442 };

const ItemSkin = skin(
  { width: 228, height: 60 },
  {
    bg: image('cell', { width: 228, height: 60, grid: 8, alpha: 0.6 }),
    icon_item: itemCell({ touchEnabled: false, touchChildren: false }),
    txt_name: label('', { x: 72, y: 8, width: 150 }),
    txt_count: label('', { x: 72, y: 32, width: 150, size: 14, style: 48 }),
  },
);
/** Something that leads elsewhere: a tap uses it, and a mouse that rests on it hears what it does. */
export class MapItem extends skinned(Renderer<number>, ItemSkin) {
  protected override createChildren(): void {
    super.createChildren();
    if (!Capability.mobileUI) explains(this, ITEM_TIP, () => GridFactory.createItemGridVo(this.data));
  }
  protected override dataChanged(): void {
    this.icon_item.data = { itemId: this.data, count: 1 };
    this.txt_name.text = cm.item[this.data]?.[ItemCol.name];
    this.txt_count.text = `拥有 ${gd.bag.getCount(this.data, { merge: true })}`;
  }
}

export const MapPanelSkin = popSkin(
  { title: '世界地图' },
  {
    grp_map: group(
      { x: 16, y: 52, ...MAP },
      {
        mapImg: image('', { ...MAP, touchEnabled: true }),
        grp_marks: group(
          { touchChildren: false },
          { grp_icon: group({}, {}), grp_team: group({}, {}), grp_endP: group({}, {}), grp_me: group({}, {}) },
        ),
      },
    ),
    txt_mapName: label('', { x: 636, y: 56, width: 228, size: 20, color: 'heading', align: 'center' }),
    items: list(MapItem, { x: 636, y: 92, gap: 6 }),
    sel5: checkBox('点击地图直接传送', { x: 640, y: 428 }),
    txt_0: label('', { x: 636, y: 468, width: 228, align: 'center', size: 14 }),
  },
);

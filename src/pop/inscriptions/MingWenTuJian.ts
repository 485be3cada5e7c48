// Every inscription that there is, and what it does.
import { itemCell } from '../../controls/cells.ts';
import { itemName } from '../../controls/itemName.ts';
import { assign } from '../../engine/assign.ts';
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, list, scroller, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { UIBase } from '../../ui/UIBase.ts';

const ROW = { width: 416, height: 92 };
const MingWenTuJianItemSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  cell: itemCell({ x: 16, y: 16 }),
  txt_name: label('', { x: 92, y: 14, width: 220, size: 18 }),
  txt_owned: label('', { x: 300, y: 16, width: 100, align: 'right', size: 14, color: 'quiet' }),
  txt_tips: label('', { x: 92, y: 44, width: 308, lineHeight: 20, size: 15 }),
});
export class MingWenTuJianItem extends skinned(Renderer<number>, MingWenTuJianItemSkin) {
  protected override dataChanged(): void {
    const owned = gd.bag.MingwenList.filter(({ mingWenId }) => mingWenId === this.data).length;
    this.cell.data = { itemId: this.data };
    assign(this.txt_name, itemName(this.data));
    this.txt_owned.text = owned ? `拥有${owned}枚` : '未拥有';
    this.txt_tips.markup = cm.mingwen[this.data]?.tips;
  }
}
const MingWenTuJianSkin = skin(
  { width: 848, height: 460 },
  { scro: scroller({ width: 848, height: 460 }, { entries: list(MingWenTuJianItem, { columns: 2, gap: 8 }) }) },
);
export class MingWenTuJian extends skinned(UIBase, MingWenTuJianSkin) {
  protected override refr(): void {
    this.bindSubject(gd.bag);
    const quality = (id: number) => cm.mingwen[id]?.quality ?? 0;
    this.entries.items = Object.keys(cm.mingwen)
      .map(Number)
      .sort((a, b) => quality(b) - quality(a) || a - b);
  }
}

// A part on the ring: its piece, how far it has grown, and whether it can grow now.
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';
import { ItemCol } from '../../tables/items.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';

export const SIZE = 64;
export type ThunderCell = { heroType: number; group: number; part: number; info: { level: number } | undefined; bshow: boolean };

const ThorEquipItemSkin = skin(
  { width: SIZE, height: SIZE },
  {
    bg: image('cell', { width: SIZE, height: SIZE, grid: 8 }),
    img_icon: image('', { x: 10, y: 4, width: 44, height: 44 }),
    txt_level: label('', { y: 45, width: SIZE, align: 'center', size: 13 }),
    bit_hint: image('hint', { x: SIZE - 14, y: -2, width: 16, height: 16, visible: false }),
  },
);
export class ThorEquipItem extends skinned(Renderer<ThunderCell>, ThorEquipItemSkin) {
  protected override dataChanged(): void {
    const { group, part, info, bshow } = this.data;
    const [piece] = pairs(gd.thor.getCfgByPartLevel(group, part, 1)?.cost);
    const level = info?.level ?? 0;
    this.img_icon.source = ResUrl.url(cm.item[piece?.[0] ?? 0]?.[ItemCol.icon] ?? '', 8);
    this.img_icon.alpha = level ? 1 : 0.45;
    this.txt_level.text = level ? `${Logic.SectionToChinese1(level)}阶` : '未激活';
    this.txt_level.style = level ? 174 : 208;
    this.bit_hint.visible = bshow;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

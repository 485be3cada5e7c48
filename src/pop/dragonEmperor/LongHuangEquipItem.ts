// A part on the ring: what it is, how far it has grown, and whether it can grow now.
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Logic } from '../../utils/Logic.ts';
import { dragonOf } from './dragonOf.ts';

export const PART = { width: 132, height: 76 };
const ICON = 52;
export type PartCell = {
  type: number;
  info: { level: number } | undefined;
  bshow: boolean;
  /** Stands at the right, mirrored. */
  ycheck: boolean;
  heroType: number;
};
const LongHuangEquipItemSkin = skin(PART, {
  bg: image('cell', { ...PART, grid: 8 }),
  img_type: image('', { y: 12, width: ICON, height: ICON }),
  txt_name: label('', { y: 16, width: 56, align: 'center' }),
  star_level: label('', { y: 42, width: 56, align: 'center', size: 14 }),
  bit_hint: image('hint', { y: -2, width: 16, height: 16 }),
});
export class LongHuangEquipItem extends skinned(Renderer<PartCell>, LongHuangEquipItemSkin) {
  protected override dataChanged(): void {
    const { type, info, bshow, ycheck, heroType } = this.data;
    const level = info?.level ?? 0;
    this.img_type.source = `longhuang_type${type}`;
    this.img_type.alpha = level ? 1 : 0.5;
    this.img_type.x = ycheck ? PART.width - ICON - 10 : 10;
    this.txt_name.x = this.star_level.x = ycheck ? 8 : PART.width - 64;
    this.txt_name.text = dragonOf(heroType).getPosName(type);
    this.star_level.text = `${Logic.SectionToChinese1(level)}阶`;
    this.star_level.style = level ? 174 : 208;
    this.bit_hint.x = ycheck ? 2 : PART.width - 18;
    this.bit_hint.visible = bshow;
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
  }
}

// A dragon-emperor part in a list, grey until it is there.
import { grey } from '../../engine/filters.ts';
import { Renderer } from '../../kit/renderer.ts';
import { image, label, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { ResUrl } from '../../shell/ResUrl.ts';

const SIZE = 82;
const ICONS = 49;
export type PartRow = { part: number; info: { level: number } | undefined; showHinter: boolean };
const LongHuangItemSkin = skin(
  { width: SIZE, height: SIZE },
  {
    bg: image('cell', { width: SIZE, height: SIZE, grid: 8 }),
    img_icon: image('', { x: 15, y: 22, width: 52, height: 52 }),
    txt_level: label('', { x: 16, y: 5, width: 50, align: 'center', size: 13 }),
    bit_select: image('com_selectImg3', { x: -1, y: -1, width: SIZE + 2, height: SIZE + 2, visible: false }),
    bit_hint: image('hint', { x: SIZE - 18, y: 0, width: 16, height: 16 }),
  },
);
export class LongHuangItem extends skinned(Renderer<PartRow>, LongHuangItemSkin) {
  protected override dataChanged(): void {
    const { part, info, showHinter } = this.data;
    this.bit_hint.visible = showHinter;
    this.img_icon.source = ResUrl.url(part, ICONS);
    this.img_icon.filters = info ? null : [grey()];
    this.txt_level.text = `${info?.level ?? 0}级`;
    this.txt_level.style = info ? 50 : 46;
  }
  protected override selectedChanged(): void {
    this.bit_select.visible = this.selected;
  }
}

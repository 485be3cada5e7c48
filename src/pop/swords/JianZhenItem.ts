// A sword on the ring: its stage, strength and awakening, and what could rise.
import { cm, gd } from '../../globals.ts';
import { Renderer } from '../../kit/renderer.ts';
import { group, image, label, partOf, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Logic } from '../../utils/Logic.ts';

type Sword = ReturnType<typeof gd.jianzhen.getjzDataByPart>;
/**
 * `part` selects the pictures and the table rows, `bshow` is copied to the hint picture, and
 * `type` is only handed on to the check for strengthening.
 */
export type SwordCell = { part: number; info: Sword; bshow: boolean; type: number };

export const CELL = { width: 96, height: 112 };
const center = { width: CELL.width, align: 'center' } as const;
const JianZhenItemSkin = skin(CELL, {
  grp_select: group({}, {}),
  jian_icon: image('', { x: 22, width: 52, height: 64 }),
  jian_name: image('', { x: 18, y: 60, width: 60, height: 22 }),
  bit_lv: label('', { y: 80, size: 12, color: 'heading', ...center }),
  txt_add: label('', { y: 95, size: 12, color: 'good', ...center }),
  bit_hint: image('hint', { x: 76, y: 2, width: 16, height: 16, visible: false }),
  img_tjHint: image('c_bg17', { x: 80, y: 82, width: 14, height: 16, visible: false }),
});
export class JianZhenItem extends skinned(Renderer<SwordCell>, JianZhenItemSkin) {
  /** Its place on the ring; the first is in front. */
  pos = 1;

  protected override createChildren(): void {
    super.createChildren();
    this.touchEnabled = true;
    // With its children out of touch, a tap anywhere on the cell has the cell itself as its
    // target.
    this.touchChildren = false;
    // Position and scale now refer to the middle: a cell placed at x 100 covers 52 to 148.
    this.pivot.set(CELL.width / 2, CELL.height / 2);
  }
  protected override dataChanged(): void {
    const { part, info, bshow, type } = this.data;
    // An awakening level of 0 skips the lookup, and a missing row gives undefined; both leave the
    // second half of the stage text away.
    const awake = info.awakeLevel ? cm.qixingjianzhenJuexing[part]?.[info.awakeLevel] : undefined;
    this.jian_icon.source = `jian_img${part}`;
    this.jian_name.source = `jian_name${part}`;
    this.txt_add.text = `+${info.strength}`;
    // An awakened sword whose row has group 3 gets 三级 after its stage. The string is indexed by
    // group, so it serves 0 to 9, and a row without a group reads as 零.
    this.bit_lv.text = `${Logic.SectionToChinese1(info.level)}阶${awake ? `${'零一二三四五六七八九'[awake.group ?? 0]}级` : ''}`;
    this.bit_hint.visible = bshow;
    this.img_tjHint.visible = gd.jianzhen.checkCanStrgthByPart(part, type);
  }
}
export const swordOnRing = partOf(JianZhenItem);

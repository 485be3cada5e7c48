import { Renderer } from '../../kit/renderer.ts';
import { button, group, image, label, list, radio, radioGroup, skin } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import { Logic } from '../../utils/Logic.ts';

const LEFT = 176;
const ROW = { width: LEFT, height: 92 };
const STAGE = { width: 848 - LEFT - 16, height: 330 };
const SEX = { width: 84, height: 36 };

const HeroItemRenderSkin = skin(ROW, {
  bg: image('cell', { ...ROW, grid: 8 }),
  img_face: image('', { x: 8, y: 4, width: 71, height: 84 }),
  txt_name: label('', { x: 84, width: LEFT - 92, height: ROW.height, align: 'center', valign: 'middle', size: 20 }),
});
/** Sex and career. */
export type Choice = readonly [sex: number, career: number];
export class HeroItemRender extends skinned(Renderer<Choice>, HeroItemRenderSkin) {
  protected override dataChanged(): void {
    const [sex, career] = this.data;
    this.img_face.source = `nimg_carrer${career}_${sex}`;
    this.txt_name.text = Logic.getCareerName(career);
  }
  protected override selectedChanged(): void {
    this.bg.source = this.selected ? 'cell-on' : 'cell';
    this.txt_name.color = this.selected ? 'heading' : 'plain';
  }
}

export const HeroSummonPageSkin = skin(
  { width: 848, height: 460 },
  {
    sexes: radioGroup({}, { radio_1: radio('男', 1, SEX), radio_2: radio('女', 2, { ...SEX, x: LEFT - SEX.width }) }),
    herolist: list(HeroItemRender, { y: 48, gap: 8 }),
    bg: image('cell', { x: LEFT + 16, ...STAGE, grid: 8 }),
    hj_img: image('', { x: LEFT + 112, y: 340 }),
    group: group({ x: LEFT + 40, y: 0, width: STAGE.width - 48, height: STAGE.height }, {}),
    img_skill: image('', { x: LEFT + 24, y: 346, width: 72, height: 72 }),
    txt_desc: label('', { x: LEFT + 116, y: 384, width: 380, lineHeight: 24 }),
    txt_later: label('之后可用英雄转职卡改换职业', { x: LEFT + 116, y: 436, width: 380, size: 14, color: 'quiet' }),
    btn_sure: button('召 唤', { main: true, x: 700, y: 352, width: 148, height: 44 }),
    txt_time: label('', { x: 664, y: 410, width: 184, align: 'right', color: 'quiet' }),
  },
);

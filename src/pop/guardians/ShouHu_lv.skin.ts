import { sceneFigure } from '../../controls/SceneFigure.ts';
import { button, checkBox, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { ShouHuRender, ShouHuSkillRender } from './ShouHuRender.ts';

/** From cell to cell, four of which show. */
export const PITCH = 72;
export const SHOWN = 4;
const LEFT = 420;
const RIGHT = LEFT + 16;
const SIDE = 848 - RIGHT;
const LARGE = 1.3;
const strip = { x: (LEFT - PITCH * SHOWN) / 2 + 6, width: PITCH * SHOWN - 12 };

export const ShouHulvSkin = skin(
  { width: 848, height: 460 },
  {
    bg0: image('cell', { width: LEFT, height: 460, grid: 8 }),
    img_left: button('', { x: strip.x - 44, y: 22, width: 36, height: 36, up: 'img_left' }),
    img_right: button('', { x: strip.x + strip.width + 8, y: 22, width: 36, height: 36, up: 'img_right' }),
    scroll: scroller(
      { ...strip, height: 76, horizontal: true, vertical: false, bar: false },
      { shouhulist: list(ShouHuRender, { y: 10, columns: Number.POSITIVE_INFINITY, gap: PITCH - 60, virtual: false }) },
    ),
    txt_name: image('', { x: 24, y: 96 }),
    star_lev: label('', { x: 24, y: 146, size: 18, color: 'heading' }),
    star_lev0: label('', { x: 74, y: 146, size: 18, color: 'heading' }),
    font_star: label('', { x: 24, y: 174, size: 20, color: 'heading' }),
    txt_power: label('', { y: 424, width: LEFT, align: 'center', size: 17, color: 'golden' }),
    // It stands apart from its part.
    effectGro: sceneFigure({ x: LEFT / 2 + LARGE * 186, y: 372 + LARGE * 100, scaleX: LARGE, scaleY: LARGE }),
    btn_hh: button('化 形', { x: LEFT - 112, y: 96, width: 96 }),
    bg1: image('cell', { x: RIGHT, width: SIDE, height: 340, grid: 8 }),
    txt_attrs: label('属性加成', { x: RIGHT + 24, y: 16, size: 18, color: 'heading' }),
    txt_curAttr: label('', { x: RIGHT + 24, y: 50, width: 260, lineHeight: 28 }),
    txt_tf: label('天赋', { x: RIGHT + 24, y: 204, color: 'quiet' }),
    bg_tf: image('cell-on', { x: RIGHT + 24, y: 230, width: 64, height: 64, grid: 8 }),
    img_tf: image('', { x: RIGHT + 32, y: 238, width: 48, height: 48, touchEnabled: true }),
    img_tfhit: image('hint', { x: RIGHT + 78, y: 224, width: 16, height: 16 }),
    txt_skill: label('守护技能', { x: RIGHT + 124, y: 204, color: 'quiet' }),
    skills: list(ShouHuSkillRender, { x: RIGHT + 124, y: 232, columns: 4, gap: 12 }),
    txt_full: label('已达到最高等级', { x: RIGHT, y: 366, width: SIDE, align: 'center', color: 'good' }),
    cbox_auto: checkBox('自动升级', { x: 730, y: 362 }),
    btn_desc: button('规 则', { x: RIGHT, y: 416, width: 110, height: 40 }),
    btn_uplevel: button('升 级', { main: true, x: 688, y: 416, width: 160, height: 40 }),
  },
);

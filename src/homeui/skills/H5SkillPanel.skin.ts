import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { H5SkillBtnRender } from './H5SkillBtnRender.ts';

const look = { width: 96, height: 36 };
/** Skills to the left, the keys to the right: pages of keys, or the dial. */
export const H5SkillPanelSkin = skin(
  { width: 848, height: 460 },
  {
    bg_list: image('cell', { width: 392, height: 460, grid: 8 }),
    list_skills: list(H5SkillBtnRender, { x: 12, y: 12, columns: 4, gap: 8, virtual: false }),
    txt_how: label('将技能拖到右侧按键上', { y: 430, width: 392, align: 'center', size: 13, color: 'quiet' }),
    grp_skill_l: group({ x: 412, y: 20 }, {}),
    grp_skill_r: group({ x: 470, y: 30 }, {}),
    btn_change: button('第一页', { x: 400, y: 420, ...look }),
    btn_showCircle: button('转盘', { x: 504, y: 420, ...look }),
    btn_showAll: button('两页', { x: 504, y: 420, ...look }),
    btn_clear: button('清空', { x: 752, y: 420, ...look }),
  },
);

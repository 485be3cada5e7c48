import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { uilayout } from '../../ui/uilayout.ts';
import { AwakeRender } from './AwakeRender.ts';

/** Nine slots round a light, and what the chosen one gives. */
export const RolepopAwakeSkin = skin(
  { width: 848, height: 460 },
  {
    grp_eff: group({ x: 24, y: 40 }, {}),
    list_awake: list(AwakeRender, { x: 24, y: 40, places: uilayout.AwakeLayout }),
    bg: image('cell', { x: 432, width: 416, height: 408, grid: 8 }),
    txt_name: label('', { x: 452, y: 16, width: 376, align: 'center', size: 18, color: 'heading' }),
    txt_now: label('当前', { x: 452, y: 56, color: 'quiet' }),
    txt_next: label('下一级', { x: 650, y: 56, color: 'quiet' }),
    txt_attr: label('', { x: 452, y: 92, width: 186, size: 17, lineHeight: 40 }),
    txt_attr1: label('', { x: 650, y: 92, width: 186, size: 17, lineHeight: 40 }),
    btn_up: button('升 阶', { main: true, x: 570, y: 354, width: 140 }),
    btn_attr: button('特殊属性', { x: 432, y: 420, width: 130 }),
    btn_gz: button('规 则', { x: 718, y: 420, width: 130 }),
    grp_attr: group(
      { x: 500, y: 90, visible: false },
      {
        bg_attr: image('panel', { width: 280, height: 200, grid: 48, touchEnabled: true }),
        txt_special: label('', { x: 32, y: 36, lineHeight: 34 }),
        btn_closeAttr: button('', { x: 236, y: 8, width: 36, height: 36, up: 'btn-close' }),
      },
    ),
  },
);

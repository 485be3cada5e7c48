import { button, group, image, label, type Props, partOf, radio, radioGroup, skin } from '../../kit/skin.ts';
import type { RadioButton } from '../../kit/toggle.ts';
import { MobileNewTaskAlert } from '../tasks/MobileNewTaskAlert.ts';
import { H5TeamPopZd } from './H5TeamPopZd.ts';

/** What slides away; beside it stand the buttons that stay. */
export const PAGE = { x: 38, y: 0, width: 204, height: 202 };
/** What a scene's control has for itself. */
export const ROOM = { width: 196, height: 162 };
const page = { x: 4, y: 36, ...ROOM };

const plate = { up: 'tip-plate', down: 'tip-plate-on', grid: 8, size: 14 };
const tab = (text: string, value: number, props: Props<RadioButton> = {}) =>
  radio(text, value, { x: value % 2 ? 0 : 99, width: 97, height: 28, ...plate, ...props });
const small = { ...plate, width: 32, height: 32, size: 12 };
const coin = (y: number) => ({ y, width: 26, height: 26, touchEnabled: true });

export const H5RightActiveSkin = skin(
  { width: PAGE.x + PAGE.width, height: PAGE.height },
  {
    grp_main: group(
      { x: PAGE.x, y: PAGE.y },
      {
        img_bg: image('glass', { width: PAGE.width, height: PAGE.height, grid: 8, touchEnabled: true }),
        radioGrp: radioGroup(
          { x: 4, y: 4 },
          {
            btn_0: tab('任务', 1),
            btn_1: tab('', 2),
            btn_1_bg: label('组队', { x: 99, width: 97, height: 28, align: 'center', valign: 'middle', size: 14, color: 0xfff1dd }),
            btn_2: tab('资产', 3),
            btn_3: tab('状态', 4),
            btn_4: tab('', 5, { up: 'lefttop_bg4_1', down: 'lefttop_bg4' }),
            btn_5: tab('排行', 6),
          },
        ),
        taskGroup: group(page, { tasks: partOf(MobileNewTaskAlert)({}) }),
        teamGroup: group(page, { teampanel: partOf(H5TeamPopZd)({}) }),
        grp_1: group(page, {
          info_grp0: group(
            { x: 8, y: 8 },
            {
              img_ylt: image('', coin(0)),
              txt_ylt: label('', { x: 34, y: 2, size: 15 }),
              img_yb: image('', coin(34)),
              txt_yb: label('', { x: 34, y: 36, size: 15 }),
              btn_recharge: button('充 值', { y: 76, width: 84, height: 32, ...plate }),
            },
          ),
          info_grp1: group(
            { x: 8, y: 8 },
            {
              txt_power: label('', { size: 15, color: 0xffb066 }),
              btn_state: button('增益状态', { y: 76, width: 84, height: 32, ...plate }),
            },
          ),
          btn_info: button('切 换', { x: 104, y: 84, width: 84, height: 32, ...plate }),
        }),
        activeGroup: group(page, { gro: group({}, {}) }),
      },
    ),
    side: group(
      { columns: 1, gap: 8 },
      {
        shouBtn1: button('收起', small),
        btn_toggle: button('翻页', small),
        btn_lock: button('', { width: 32, height: 32, grid: 0, up: 'key' }),
      },
    ),
    /** What the scene offers, beside the page. */
    showGro: group(
      { columns: Number.POSITIVE_INFINITY, gap: 6 },
      {
        btn_exit: button('退 出', { width: 64, height: 30, ...plate }),
        btn_question: button('规 则', { width: 64, height: 30, ...plate }),
        btn_buff: button('增 益', { width: 64, height: 30, ...plate }),
        btn_bossInfo: button('首 领', { width: 64, height: 30, ...plate }),
      },
    ),
    buffGro: group(
      { width: 260, height: 96 },
      { img_buff: image('glass', { width: 260, height: 96, grid: 8 }), txt_des: label('', { x: 12, y: 10, width: 236, size: 14 }) },
    ),
  },
);

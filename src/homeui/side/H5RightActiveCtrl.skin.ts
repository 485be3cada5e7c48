import { button, group, image, label, type Props, partOf, radio, radioGroup, skin } from '../../kit/skin.ts';
import type { RadioButton } from '../../kit/toggle.ts';
import { MobileNewTaskAlert } from '../tasks/MobileNewTaskAlert.ts';
import { H5TeamPopZd } from './H5TeamPopZd.ts';
import { SceneButtons } from './SceneButtons.ts';
import { ROOM, ScenePage } from './ScenePage.ts';

/** What slides away; beside it stand the buttons that stay. */
export const PAGE = { x: 38, y: 0, width: 204, height: 202 };
const page = { x: 4, y: 36, ...ROOM };

const plate = { up: 'tip-plate', down: 'tip-plate-on', grid: 8, size: 14 };
/** Where the second tab of a page stands. */
export const SECOND = 99;
const tab = (text: string, value: number, props: Props<RadioButton> = {}) =>
  radio(text, value, { width: 97, height: 28, ...plate, ...props });
const upright = { ...plate, width: 32, height: 46, size: 15, lineHeight: 18 };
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
            btn_1_bg: label('组队', { x: SECOND, width: 97, height: 28, align: 'center', valign: 'middle', size: 14, color: 0xfff1dd }),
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
        activeGroup: group(page, { scene: partOf(ScenePage)() }),
      },
    ),
    side: group(
      { columns: 1, gap: 8 },
      {
        shouBtn1: button('收\n起', upright),
        btn_toggle: button('翻\n页', upright),
        btn_lock: button('', { width: 32, height: 32, grid: 0, up: 'key' }),
      },
    ),
    sceneButtons: partOf(SceneButtons)(),
  },
);

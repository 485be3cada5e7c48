import { itemCell } from '../../controls/cells.ts';
import { UseConsumption } from '../../controls/UseConsumption.ts';
import { Box } from '../../engine/box.ts';
import { button, group, image, label, partOf, radio, radioGroup, skin } from '../../kit/skin.ts';

const LEFT = 168;
const WIDTH = 848 - LEFT;
const HEIGHT = 416;
const STEP = 76;
const star = () => button('', { width: 40, height: 40, up: 'item/round-star.0' });
const step = (text: string, at: number) => radio(text, at, { y: at * STEP, width: LEFT - 14, height: 48 });
const state = (at: number) => label('', { y: at * STEP + 50, width: LEFT - 14, align: 'center', size: 13 });
const panel = image('cell', { width: WIDTH, height: HEIGHT, grid: 8 });
const cost = partOf(UseConsumption);

/** Three steps at the left; at the right the stars of the first, or the task of another. */
export const ReinTaskSkin = skin(
  { width: 848, height: 460 },
  {
    steps: radioGroup({}, { btn0: step('引星入体', 0), btn1: step('斩断旧尘', 1), btn2: step('再入红尘', 2) }),
    txt_state0: state(0),
    txt_state1: state(1),
    txt_state2: state(2),
    dianGroup: group(
      { x: LEFT, visible: false },
      {
        bg_dian: panel,
        sky: image('item/star-swirl.3', { x: 190, y: 40, width: 300, height: 300, alpha: 0.09 }),
        txt_dian: label('', { y: 14, width: WIDTH, align: 'center', size: 18, color: 'heading' }),
        /** What joins the stars. */
        lines: partOf(Box)({}),
        ...{ dian0: star(), dian1: star(), dian2: star(), dian3: star(), dian4: star() },
        ...{ dian5: star(), dian6: star(), dian7: star(), dian8: star(), dian9: star() },
        btn_dt: button('点亮星位', { main: true, x: WIDTH / 2 - 146, y: 364, width: 136 }),
        btn_wc: button('兑 换', { x: WIDTH / 2 + 10, y: 364, width: 136 }),
      },
    ),
    taskGroup: group(
      { x: LEFT, visible: false },
      {
        bg_task: panel,
        txt_left: label('', { x: 32, y: 24, size: 18, color: 'quiet' }),
        txt_right: label('', { y: 56, width: WIDTH, align: 'center', size: 26, bold: true, color: 'heading' }),
        txt_rwms: label('', { x: 60, y: 116, width: WIDTH - 120, align: 'center', size: 17, lineHeight: 28 }),
        txt_goal: label('', { y: 196, width: WIDTH, align: 'center', size: 18 }),
        txt_prize: label('试炼奖励', { y: 246, width: WIDTH, align: 'center', color: 'quiet' }),
        item: itemCell({ x: WIDTH / 2 - 30, y: 274 }),
        btn_go: button('前往完成', { x: WIDTH / 2 - 74, y: 358, width: 148, height: 40 }),
      },
    ),
    txt_desc: label('', { y: 428, width: 848, align: 'center', size: 13, color: 'quiet' }),
    img_mb: image('cell', { width: 848, height: 460, grid: 8, alpha: 0.75, touchEnabled: true, visible: false }),
    upGroup: group(
      { x: LEFT + 170, y: 104, visible: false },
      {
        bg_up: image('panel', { width: 340, height: 212, grid: 48, touchEnabled: true }),
        txt_up: label('', { y: 24, width: 340, align: 'center', size: 18, color: 'heading' }),
        txt_chance: label('', { y: 64, width: 340, align: 'center' }),
        cost: cost({ x: 104, y: 104 }),
        btn3: button('点 亮', { main: true, x: 105, y: 148, width: 130, height: 40 }),
        btn_closeUp: button('', { x: 296, y: 8, width: 36, height: 36, up: 'btn-close' }),
      },
    ),
  },
);

import { ChoiceCell } from '../../controls/cells.ts';
import { Box } from '../../engine/box.ts';
import { button, checkBox, group, image, label, list, partOf, radio, radioGroup, scroller } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { ActivityJiuzhouBarRender, ActivityJiuzhouRender } from './rows.ts';

/** The ring, from its lower left corner on. */
const WAY =
  '7,325 90,325 171,325 252,325 334,325 334,245 334,169 416,169 497,168 497,246 497,325 578,325 660,325 742,325 823,325 823,246 ' +
  '823,169 823,92 823,16 742,16 660,16 579,16 497,16 415,16 334,16 253,16 171,16 90,16 8,16 8,92 8,168 8,246';
export const PLACES = WAY.split(' ').map((place) => {
  const [x = 0, y = 0] = place.split(',').map(Number);
  return { x, y };
});
/** The pace bar's full length. */
export const BAR = 734;
const BOARD = 0.92;

const DIAL = 168;
const dial = { x: DIAL / 2, y: DIAL / 2, width: DIAL, height: DIAL, touchEnabled: true, cursor: 'pointer' };
const hub = { x: DIAL / 2 - 30, y: DIAL / 2 - 30, width: 60, height: 60 };
const pin = () => image('adv_pin', { x: DIAL / 2 - 10, y: -6, width: 20, height: 20 });
const how = () => label('点击转盘', { y: DIAL / 2 + 30, width: DIAL, align: 'center', size: 13, color: 'heading' });
const left = (y: number) => label('', { x: -20, y, width: DIAL + 40, align: 'center', size: 16, lineHeight: 22 });

const PANEL = { width: 470, height: 230 };
const panel = (x: number, y: number) => ({ x, y, ...PANEL, visible: false });
const ground = () => image('panel', { ...PANEL, grid: 48, touchEnabled: true });
const title = (text: string) => label(text, { y: 14, width: PANEL.width, align: 'center', size: 18, color: 'heading' });
const close = () => button('', { x: PANEL.width - 44, y: 8, width: 34, height: 34, up: 'btn-close' });
const number = (n: number) => radio(String(n), n, { width: 60, height: 44 });

export const ActivityJiuzhouAdventureSkin = popSkin(
  { title: '九州奇遇' },
  {
    grp_board: group(
      { x: 26, y: 50, scaleX: BOARD, scaleY: BOARD },
      {
        cells: partOf(Box)(),
        grp_common: group(
          { x: 116, y: 100 },
          {
            img_dial: image('adv_dial', dial),
            pin_common: pin(),
            btn_common: image('adv_tx', hub),
            how_common: how(),
            txt_common: left(DIAL + 4),
          },
        ),
        grp_wish: group(
          { x: 607, y: 100 },
          {
            img_dial0: image('adv_dial0', dial),
            pin_wish: pin(),
            btn_wish: image('adv_tx', hub),
            how_wish: how(),
            txt_wish: left(DIAL + 4),
          },
        ),
        img_piece: image('adv_piece', { width: 36, height: 42 }),
      },
    ),
    btn_check: checkBox('跳过动画', { x: 386, y: 146, width: 110, height: 28 }),
    btn_laps: image('adv_bg2', { x: 748, y: 6, width: 36, height: 36, touchEnabled: true, cursor: 'pointer' }),
    img_desc: button('', { x: 790, y: 6, width: 36, height: 36, up: 'help' }),
    txt_left: label('', { x: 300, y: 180, width: 280, align: 'center', size: 14, color: 'golden' }),
    txt_lap: label('', { x: 24, y: 424, width: 60, size: 17, color: 'heading' }),
    txt_pace: label('', { x: 24, y: 452, width: 60, size: 14 }),
    bar: image('bar', { x: 84, y: 474, width: BAR, height: 14, grid: 6 }),
    img_bar: image('bar-fill', { x: 84, y: 474, height: 14, grid: 6 }),
    list_bar: list(ActivityJiuzhouBarRender, { x: 190, y: 416, columns: 3, gap: 110, virtual: false }),
    txt_goal: label('', { x: 770, y: 492, width: 80, align: 'center', size: 14 }),
    btn_box: image('adv_bg4', { x: 782, y: 418, width: 56, height: 56, touchEnabled: true, cursor: 'pointer' }),
    img_boxTaken: image('com_txt_ylq2', { x: 780, y: 434, width: 60, height: 26, visible: false }),
    grp_wishes: group(panel(205, 150), {
      bg_wishes: ground(),
      title_wishes: title('选择想要的点数'),
      numbers: radioGroup(
        { x: 38, y: 70, columns: 6, gap: 8 },
        { number1: number(1), number2: number(2), number3: number(3), number4: number(4), number5: number(5), number6: number(6) },
      ),
      btn_wished: button('确 定', { x: 165, y: 156, width: 140, height: 40 }),
      btn_close_wishes: close(),
    }),
    grp_choice: group(panel(205, 150), {
      bg_choice: ground(),
      title_choice: title('选择一件终点奖励'),
      list_choice: list(ChoiceCell, { x: 75, y: 66, columns: 5, gap: 24 }),
      btn_choice: button('领 取', { main: true, x: 165, y: 156, width: 140, height: 40 }),
      btn_close_choice: close(),
    }),
    grp_laps: group(panel(205, 120), {
      bg_laps: ground(),
      title_laps: title('各轮终点奖励'),
      scro: scroller({ x: 20, y: 48, width: 430, height: 166 }, { list_laps: list(ActivityJiuzhouRender, { gap: 6 }) }),
      btn_close_laps: close(),
    }),
    grp_event: group(panel(205, 150), {
      bg_event: ground(),
      img_event: image('', { x: 30, y: 46, width: 96, height: 96 }),
      txt_event: label('', { x: 146, y: 40, width: 300, height: 110, lineHeight: 26 }),
      btn_cancel: button('', { x: 84, y: 164, width: 130, height: 40 }),
      btn_agree: button('', { main: true, x: 256, y: 164, width: 130, height: 40 }),
    }),
  },
);

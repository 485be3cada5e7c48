import { EquipItemRender } from '../../controls/EquipItemRender.ts';
import { button, group, image, label, list, skin } from '../../kit/skin.ts';
import { ShenXuanItemRender, SpiritRender } from './cells.ts';

export const PAGE = { width: 848, height: 418 };
const LEFT = 500;
const RIGHT = LEFT + 12;
const SIDE = PAGE.width - RIGHT;
const TOP = 44;
const [CELL, GAP] = [60, 10];
const slotAt = (column: number, row: number) => [16 + column * (CELL + GAP), 16 + row * (CELL + GAP)] as const;
/** All at the left, where the open bag doesn't cover them on small screens. */
const PLACES = Array.from({ length: 10 }, (_, i) => slotAt(Math.floor(i / 5), i % 5));
const [BEST_X, BEST_Y] = slotAt(2, 2);
const BEAST = (BEST_X + CELL + LEFT) / 2;
const STEP = 104;
const at = (place: number) => RIGHT + 12 + (place - 1) * STEP;
const icon = (place: number, name: string) => image(name, { x: at(place) + 22, y: 52, width: 60, height: 60, touchEnabled: true });
const mark = (place: number, name: string) =>
  image(name, { x: at(place) + 64, y: 94, width: 24, height: 24, visible: false, touchEnabled: false });
const info = (place: number) => label('', { x: at(place), y: 122, width: STEP, align: 'center', size: 14, lineHeight: 20 });
const goal = (line: number) => label('', { x: RIGHT + 20, y: 196 + line * 28, width: SIDE - 40 });

export const RolePop_shenxuanSkin = skin(PAGE, {
  btnlist: list(SpiritRender, { columns: 4, gap: 6 }),
  main: group(
    { y: TOP, width: LEFT, height: PAGE.height - TOP, touchEnabled: true },
    {
      bg: image('cell', { width: LEFT, height: PAGE.height - TOP, grid: 8 }),
      // The beast stands as far to the left and above as its pictures are wide.
      grp_beast: group({ x: BEAST - 2, y: 108 }, {}),
      equipItems: list(ShenXuanItemRender, { places: PLACES }),
      extremelist: list(EquipItemRender, { x: BEST_X, y: BEST_Y }),
    },
  ),
  bg_side: image('cell', { x: RIGHT, width: SIDE, height: PAGE.height, grid: 8 }),
  txt_tasks: label('神兽试炼', { x: RIGHT, y: 16, width: SIDE, align: 'center', size: 18, color: 'heading' }),
  img1: icon(1, 'paw-print'),
  img2: icon(2, 'crossed-swords'),
  img3: icon(3, 'laurel-crown'),
  suo1: mark(1, 'padlock'),
  suo2: mark(2, 'padlock'),
  suo3: mark(3, 'padlock'),
  sel1: mark(1, 'sands-of-time'),
  sel2: mark(2, 'sands-of-time'),
  sel3: mark(3, 'sands-of-time'),
  wanc1: mark(1, 'hide_select'),
  wanc2: mark(2, 'hide_select'),
  wanc3: mark(3, 'hide_select'),
  txt_info1: info(1),
  txt_info2: info(2),
  txt_info3: info(3),
  txt_goal1: goal(0),
  txt_goal2: goal(1),
  txt_goal3: goal(2),
  txt_all: label('试炼已全部完成，可穿戴神兽装备', { x: RIGHT, y: 196, width: SIDE, align: 'center', color: 'good' }),
  btn_go: button('立即前往', { x: RIGHT + 24, y: 362, width: 136, height: 40 }),
  btn_qh: button('强 化', { main: true, x: RIGHT + 176, y: 362, width: 136, height: 40 }),
});

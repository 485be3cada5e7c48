import { itemCell } from '../../controls/cells.ts';
import { suitPanel } from '../../controls/suitPanel.ts';
import { button, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { BaoshiSehnqi, gemSocket } from './BaoshiRender.ts';
import { BaoshiType } from './BaoshiType.ts';

const MIDDLE = 140;
const WIDTH = 434;
const CENTRE = MIDDLE + WIDTH / 2;
const RIGHT = MIDDLE + WIDTH + 8;
const wide = { x: MIDDLE, width: WIDTH, align: 'center' } as const;
/** Artifacts on the left, the sockets of the chosen one, and the bag's gems by kind. */
export const BaoshiPanelSkin = skin(
  { width: 848, height: 460 },
  {
    list_pos: list(BaoshiSehnqi, { columns: 2, gap: 8 }),
    btn_all: button('一键镶嵌', { main: true, y: 420, width: 128, height: 40 }),
    bg: image('cell', { x: MIDDLE, width: WIDTH, height: 460, grid: 8 }),
    grp_eff: group({ x: CENTRE, y: 148 }, {}),
    artifact: itemCell({ x: CENTRE - 30, y: 104 }),
    txt_artifact: label('', { ...wide, y: 168, size: 14 }),
    grp_sockets: group(
      { x: CENTRE - 130, y: 14 },
      {
        socket0: gemSocket({ x: 100 }),
        socket1: gemSocket({ x: -10, y: 80 }),
        socket2: gemSocket({ x: 210, y: 80 }),
        socket3: gemSocket({ x: 20, y: 180 }),
        socket4: gemSocket({ x: 190, y: 180 }),
      },
    ),
    line: image('panel-title', { x: MIDDLE + 8, y: 284, width: WIDTH - 16, height: 2 }),
    grp_attr: group(
      { x: CENTRE - 232, y: 296 },
      {
        txt_now: label('当前', { x: 40, size: 14, color: 'quiet' }),
        txt_next: label('下一级', { x: 256, size: 14, color: 'quiet' }),
        txt_attr: label('', { x: 40, y: 24, width: 200, lineHeight: 24 }),
        txt_attr1: label('', { x: 256, y: 24, width: 200, lineHeight: 24 }),
        btn_remove: button('卸 下', { x: 84, y: 116, width: 130 }),
        btn_up: button('提 升', { x: 250, y: 116, width: 130 }),
      },
    ),
    txt_hint: label('', { ...wide, y: 330, color: 'quiet' }),
    txt_con: label('', { ...wide, y: 372, color: 'bad' }),
    btn_inlay: button('', { x: CENTRE - 75, y: 412, width: 150 }),
    scro: scroller({ x: RIGHT, width: 266, height: 410 }, { kinds: list(BaoshiType, { gap: 4, virtual: false }) }),
    btn_bag: button('合 成', { x: RIGHT, y: 420, width: 82, height: 40 }),
    btn_suit: button('套 装', { x: RIGHT + 90, y: 420, width: 82, height: 40 }),
    btn_rules: button('规 则', { x: RIGHT + 180, y: 420, width: 82, height: 40 }),
    grp_suit: suitPanel(224),
  },
);

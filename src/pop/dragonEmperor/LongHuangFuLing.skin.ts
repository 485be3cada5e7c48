import { button, image, label, list } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { DragonElement } from './DragonElement.ts';
import { LongHuangItem } from './LongHuangItem.ts';

const [WIDTH, HEIGHT] = [780, 508];
const LEFT = 210;
const SIDE = WIDTH - LEFT - 20;
const wide = { x: LEFT, width: SIDE, align: 'center' } as const;
const column = { y: 282, width: 230, lineHeight: 24 } as const;
const heading = { y: 254, size: 17, color: 'heading' } as const;

const BALLS = [-1, 0, 1].map((at) => [LEFT + SIDE / 2 - 45 + at * 172, 66] as const);

export const LongHuangFuLingSkin = popSkin(
  { title: '附灵', width: WIDTH, height: HEIGHT },
  {
    parts: list(LongHuangItem, { x: 20, y: 56, columns: 2, gap: 6, virtual: false }),
    bg0: image('cell', { x: LEFT, y: 56, width: SIDE, height: 180, grid: 8 }),
    bg1: image('cell', { x: LEFT, y: 244, width: SIDE, height: 158, grid: 8 }),
    txt_part: label('', { x: LEFT + 10, y: 66, size: 17, color: 'heading' }),
    balls: list(DragonElement, { places: BALLS }),
    nbvalue: label('', { ...wide, y: 204, size: 17, bold: true, color: 'golden' }),
    txt_now: label('当前属性', { x: LEFT + 28, ...heading }),
    txt_cur: label('', { x: LEFT + 28, ...column }),
    txt_then: label('附灵后', { x: LEFT + 296, ...heading }),
    txt_next: label('', { x: LEFT + 296, ...column }),
    txt_costInfo: label('', { ...wide, y: 414 }),
    btn_sj: button('附 灵', { x: LEFT + SIDE / 2 - 80, y: 444, width: 160, height: 44 }),
  },
);

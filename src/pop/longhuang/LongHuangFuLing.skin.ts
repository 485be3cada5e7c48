import { button, group, image, label, list } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { elementBall } from './ElementBall.ts';
import { LongHuangItem } from './LongHuangItem.ts';

const [WIDTH, HEIGHT] = [780, 508];
const LEFT = 210;
const SIDE = WIDTH - LEFT - 20;
const wide = { x: LEFT, width: SIDE, align: 'center' } as const;
const centre = { x: -30, width: 150, align: 'center' } as const;
const column = { y: 282, width: 230, lineHeight: 24 } as const;
const heading = { y: 254, size: 17, color: 0xf7d187 } as const;

const ballAt = (at: number) => ({ x: LEFT + SIDE / 2 - 45 + (at - 1) * 172, y: 66, width: 90, height: 90, touchEnabled: true });
const ground = () => image('dragon_ball', { width: 90, height: 90 });
const frame = () => image('dragon_ball_on', { x: -6, y: -6, width: 102, height: 102 });
const lock = () => image('suo1', { x: 27, y: 27, width: 36, height: 36 });
const value = () => label('', { width: 90, y: 34, align: 'center', size: 15, bold: true });
const level = () => label('', { ...centre, y: 98 });
const up = () => image('img_up', { x: 76, y: -2, width: 20, height: 20 });

export const LongHuangFuLingSkin = popSkin(
  { title: '附灵', width: WIDTH, height: HEIGHT },
  {
    parts: list(LongHuangItem, { x: 20, y: 56, columns: 2, gap: 6, virtual: false }),
    bg0: image('cell', { x: LEFT, y: 56, width: SIDE, height: 180, grid: 8 }),
    bg1: image('cell', { x: LEFT, y: 244, width: SIDE, height: 158, grid: 8 }),
    grp_ball: group(
      {},
      {
        grp_up0: group(ballAt(0), {
          ...{ bg_ball0: ground(), ball0: elementBall({ element: 0 }), img_sel0: frame(), img_lock0: lock() },
          ...{ txt_sz0: value(), txt_lv0: level(), img_up0: up() },
        }),
        grp_up1: group(ballAt(1), {
          ...{ bg_ball1: ground(), ball1: elementBall({ element: 1 }), img_sel1: frame(), img_lock1: lock() },
          ...{ txt_sz1: value(), txt_lv1: level(), img_up1: up() },
        }),
        grp_up2: group(ballAt(2), {
          ...{ bg_ball2: ground(), ball2: elementBall({ element: 2 }), img_sel2: frame(), img_lock2: lock() },
          ...{ txt_sz2: value(), txt_lv2: level(), img_up2: up() },
        }),
      },
    ),
    nbvalue: label('', { ...wide, y: 204, size: 17, bold: true, color: 0xfcd132 }),
    txt_now: label('当前属性', { x: LEFT + 28, ...heading }),
    txt_cur: label('', { x: LEFT + 28, ...column }),
    txt_then: label('附灵后', { x: LEFT + 296, ...heading }),
    txt_next: label('', { x: LEFT + 296, ...column }),
    txt_costInfo: label('', { ...wide, y: 414 }),
    btn_sj: button('附 灵', { x: LEFT + SIDE / 2 - 80, y: 444, width: 160, height: 44 }),
  },
);

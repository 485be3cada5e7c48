import { button, group, image, label, skin } from '../../kit/skin.ts';
import { swordOnRing } from './JianZhenItem.ts';

const [MIDDLE, RADIUS] = [
  [292, 196],
  [236, 135],
] as const;
/** Seven places on the ring, clockwise; the first is in front. */
export const PLACES = Array.from({ length: 7 }, (_, i) => {
  const angle = Math.PI / 2 + (i * 2 * Math.PI) / 7;
  return { x: Math.round(MIDDLE[0] + RADIUS[0] * Math.cos(angle)), y: Math.round(MIDDLE[1] + RADIUS[1] * Math.sin(angle)) };
});
const sword = (i: number) => swordOnRing({ ...PLACES[i], cursor: 'pointer' });
const RIGHT = 600;
const round = { width: 48, height: 48, touchEnabled: true, cursor: 'pointer' } as const;

export const JianZhenEquipSkin = skin(
  { width: 848, height: 460 },
  {
    bg: image('cell', { width: RIGHT - 16, height: 460, grid: 8 }),
    group_eff: group({}, {}),
    ring: group(
      { width: RIGHT - 16, height: 380 },
      { item4: sword(3), item5: sword(4), item3: sword(2), item6: sword(5), item2: sword(1), item7: sword(6), item1: sword(0) },
    ),
    img_left: button('', { x: 12, y: 396, width: 44, height: 44, up: 'img_left', grid: 0 }),
    img_right: button('', { x: RIGHT - 72, y: 396, width: 44, height: 44, up: 'img_right', grid: 0 }),
    txt_how: label('点击前方的宝剑升阶', { x: 56, y: 412, width: RIGHT - 128, align: 'center', size: 13, color: 'quiet' }),
    bg_side: image('cell', { x: RIGHT, width: 848 - RIGHT, height: 460, grid: 8 }),
    txt_skill: label('阵法', { x: RIGHT, y: 20, width: 248, align: 'center', size: 18, color: 'heading' }),
    grp_skillC: group(
      { x: RIGHT + 90, y: 52, width: 68, height: 68, touchEnabled: true, cursor: 'pointer' },
      {
        img_skill: image('jianzhen_skill', { width: 68, height: 68 }),
        img_mask: image('jianzhen_cover', { width: 68, height: 68 }),
        grp_skill: group({}, {}),
      },
    ),
    img_attr: image('btn_state', { x: RIGHT + 56, y: 146, ...round }),
    txt_attr: label('属性', { x: RIGHT + 56, y: 196, width: 48, align: 'center', size: 13 }),
    img_attr1: image('btn_upgrade', { x: RIGHT + 144, y: 146, ...round }),
    txt_attr1: label('开锋', { x: RIGHT + 144, y: 196, width: 48, align: 'center', size: 13 }),
    txt_cost: label('', { x: RIGHT, y: 298, width: 248, align: 'center' }),
    btn_sj: button('开 锋', { main: true, x: RIGHT + 49, y: 330, width: 150, height: 44 }),
    img_desc: button('规 则', { x: RIGHT + 74, y: 404, width: 100 }),
  },
);

import { GlyphText } from '../../engine/glyphs.ts';
import { button, group, image, label, partOf, skin } from '../../kit/skin.ts';

export const PAGE = { width: 848, height: 418 };
/** A portrait is as high as the roll that draws the opponent moves. */
export const PORTRAIT = { width: 200, height: 264 };
const [OWN, RIVAL, MIDDLE] = [24, 624, 244];
const under = (x: number, y: number) => ({ x, y, width: PORTRAIT.width, align: 'center' }) as const;
const between = (y: number) => ({ x: MIDDLE, y, width: 360, align: 'center' }) as const;
const stars = partOf(GlyphText);

export const TianTiPopSkin = skin(PAGE, {
  bg: image('cell', { ...PAGE, grid: 8 }),
  img_frame0: image('cell', { x: OWN - 4, y: 12, width: 208, height: 272, grid: 8 }),
  img_frame1: image('cell', { x: RIVAL - 4, y: 12, width: 208, height: 272, grid: 8 }),
  img_own: image('', { x: OWN, y: 16, ...PORTRAIT }),
  txt_name: label('', { ...under(OWN, 292), size: 17, color: 'heading' }),
  txt_range: label('', under(OWN, 318)),
  txt_rate: label('', under(OWN, 342)),
  img_unknown: image('ladder_unknown', { x: RIVAL, y: 16, ...PORTRAIT }),
  img_rival: image('', { x: RIVAL, y: 16, ...PORTRAIT, visible: false }),
  grp_roll: group(
    { x: RIVAL, y: 16, ...PORTRAIT, visible: false },
    { img_roll1: image('', PORTRAIT), img_roll2: image('', { y: PORTRAIT.height, ...PORTRAIT }) },
  ),
  grp_rival: group(
    { visible: false },
    {
      txt_rivalName: label('', { ...under(RIVAL, 292), size: 17, color: 'heading' }),
      txt_rivalRange: label('', under(RIVAL, 318)),
      txt_rivalRate: label('', under(RIVAL, 342)),
    },
  ),
  img_tier: image('', { x: 376, y: 18, width: 96, height: 96 }),
  img_order: image('', { x: 476, y: 34 }),
  group_p1: group({ x: MIDDLE, y: 118, width: 360, height: 26 }, { txt_stars: stars({ font: 'ladder_star_' }) }),
  group_p0: group({ x: 396, y: 118 }, { img_star: image('ladder_star_0'), txt_star: label('', { x: 30, y: 2, size: 18 }) }),
  txt_tier: label('', { ...between(150), size: 20, bold: true, color: 'heading' }),
  txt_wins: label('', between(184)),
  txt_fights: label('', between(210)),
  txt_left: label('', between(236)),
  txt_time: label('', { ...between(262), size: 14 }),
  btn_fight: button('开始匹配', { main: true, x: 344, y: 292, width: 160, height: 46, size: 20 }),
  btn_buy: button('购买次数', { x: 244, y: 356, width: 112, height: 36 }),
  btn_rank: button('排行奖励', { x: 368, y: 356, width: 112, height: 36 }),
  btn_rule: button('规则说明', { x: 492, y: 356, width: 112, height: 36 }),
});

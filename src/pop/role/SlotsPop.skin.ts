import { EquipItemRender } from '../../controls/EquipItemRender.ts';
import { button, group, image, label, list } from '../../kit/skin.ts';
import { popSkin } from '../../ui/popSkin.ts';
import { uilayout } from '../../ui/uilayout.ts';
import { LongWenRender } from './LongWenRender.ts';

const title = (name: string, width: number, height: number) => ({ title: name, width, height });
const GAP = 14;
const rows = (columns: number) => list(EquipItemRender, { x: 24, y: 60, columns, gap: GAP });
const wide = (columns: number) => columns * (60 + GAP) - GAP + 48;
const high = (lines: number) => lines * (60 + GAP) - GAP + 84;

export const RoleShenQiPopSkin = popSkin(title('神 器', wide(4), high(3)), { list_equip: rows(4) });
export const RolenewZodiaSkin = popSkin(title('生 肖', wide(3), high(2)), { list_equip: rows(3) });
export const ShiShenAlertSkin = popSkin(title('弑 神', wide(3), high(2)), { list_equip: rows(3) });
export const RolePomoPopSkin = popSkin(title('破 魔', 352, 372), {
  list_equip: list(EquipItemRender, { x: 12, y: 24, places: uilayout.PomoLayout }),
});

const RADIUS = 120;
/** Six cells round a middle, from above to below, and the lines that lead to them. */
const HEXAGON = [
  [0, -RADIUS],
  [-RADIUS * 0.865, -RADIUS / 2],
  [RADIUS * 0.865, -RADIUS / 2],
  [-RADIUS * 0.865, RADIUS / 2],
  [RADIUS * 0.865, RADIUS / 2],
  [0, RADIUS],
] as const;
const MIDDLE = { x: 188, y: 200 };
const spoke = (i: 0 | 1 | 2 | 3 | 4 | 5) => {
  const [x, y] = HEXAGON[i];
  return image('longwen_line', { width: RADIUS, height: 4, rotation: (Math.atan2(y, x) * 180) / Math.PI, visible: false });
};
export const RoleLongWenPopSkin = popSkin(title('龙 纹', 376, 400), {
  lines: group(MIDDLE, { line0: spoke(0), line1: spoke(1), line2: spoke(2), line3: spoke(3), line4: spoke(4), line5: spoke(5) }),
  grp_eff: group({ x: MIDDLE.x - RADIUS, y: MIDDLE.y - RADIUS }, {}),
  list_equip: list(LongWenRender, { ...MIDDLE, places: HEXAGON.map(([x, y]) => [x - 30, y - 30] as const) }),
  btn_attr: button('属性加成', { x: 64, y: 353, width: 112 }),
  btn_gz: button('规 则', { x: 200, y: 353, width: 112 }),
  grp_attr: group(
    { x: 18, y: 50, width: 340, height: 300, visible: false, touchEnabled: true },
    {
      img_attr: image('panel', { width: 340, grid: 48 }),
      bg_attrTitle: image('panel-title', { x: 8, y: 8, width: 324, height: 36 }),
      txt_attrTitle: label('', { x: 20, y: 15, width: 268, bold: true, color: 'heading' }),
      btn_closeAttr: button('', { x: 296, y: 8, width: 36, height: 36, up: 'btn-close' }),
      txt_attr: label('', { x: 24, y: 56, width: 292, lineHeight: 24 }),
    },
  ),
});

import { button, group, image, label, partOf, type SkinParts, skin } from '../../kit/skin.ts';
import { itemCell } from '../cells.ts';
import { EquipItemRender } from '../EquipItemRender.ts';
import { ForgeXiLianTargetRender } from './ForgeXiLianTargetRender.ts';
import { ALTAR, listParts, PAGE } from './PiecePage.skin.ts';

const fusedCell = partOf(EquipItemRender);
const TITLE = { size: 14, width: 120, align: 'center', color: 'quiet' } as const;

/** Two pieces below, the one that they make above, and the list to choose from. */
const armSkin = <P extends SkinParts>(act: string, parts: P) =>
  skin(PAGE, {
    bg: image('cell', { ...ALTAR, grid: 8 }),
    grp_eff: group({ x: 176, y: 50 }, {}),
    img_branch: image('compound-2', { x: 125, y: 136, width: 324, height: 72 }),
    item_base: itemCell({ x: 187, y: 212 }),
    item_spec: itemCell({ x: 325, y: 212 }),
    txt_base: label('装备', { x: 157, y: 278, ...TITLE }),
    txt_spec: label('星武', { x: 295, y: 278, ...TITLE }),
    txt_name: label('', { y: 18, width: ALTAR.width, align: 'center', size: 18 }),
    txt_tip: label('', { y: 314, width: ALTAR.width, align: 'center', size: 15 }),
    gp_cost: group({ x: 212, y: 352 }, {}),
    btn_act: button(act, { main: true, x: 206, y: 396, width: 160, height: 44 }),
    btn_question: button('规 则', { x: 20, y: 408, width: 84 }),
    ...parts,
  });

export const StarArmBuildSkin = armSkin('融 合', {
  item_built: fusedCell({ x: 256, y: 62 }),
  ...listParts(ForgeXiLianTargetRender, '没有可以融合的装备'),
});
export const StarArmDisassembleSkin = armSkin('拆 分', {
  item_origin: fusedCell({ x: 256, y: 62 }),
  ...listParts(ForgeXiLianTargetRender, '没有融合过的装备'),
});

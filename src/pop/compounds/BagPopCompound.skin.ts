import { BagEquipRender50, itemCell } from '../../controls/cells.ts';
import { materialCell } from '../../controls/MaterialCell.ts';
import { button, checkBox, group, image, label, list, scroller, skin } from '../../kit/skin.ts';
import { CompoundBtnDetailedRender } from './CompoundBtnDetailedRender.ts';
import { CompoundBtnRender } from './CompoundBtnRender.ts';

const LEFT = 372;
const WIDTH = 476;
/** Lines that run from so many materials up to the product. */
const line = (materials: number) => image(`compound-${materials}`, { x: 54, y: 84, width: 324, height: 72 });

/** Groups, their recipes, and what the chosen one needs. */
export const BagPopCompoundSkin = skin(
  { width: 848, height: 460 },
  {
    groupScro: scroller({ width: 128, height: 460, bar: false }, { list_select: list(CompoundBtnRender, { gap: 4, virtual: false }) }),
    sc_ser: scroller({ x: 140, width: 224, height: 460 }, { list_detailed: list(CompoundBtnDetailedRender, { gap: 6, virtual: false }) }),
    bg: image('cell', { x: LEFT, width: WIDTH, height: 460, grid: 8 }),
    itemGro: group(
      { x: LEFT + 22, y: 18 },
      {
        img_line1: line(1),
        img_line2: line(2),
        img_line3: line(3),
        img_line4: line(4),
        product: itemCell({ x: 185, y: 22 }),
        c1: materialCell({ x: 185, y: 158 }),
        c2: materialCell({ x: 116, y: 158 }),
        c3: materialCell({ y: 158 }),
        c4: materialCell({ y: 158 }),
        c5: materialCell({ y: 158 }),
        c6: materialCell({ y: 158 }),
      },
    ),
    txt_product: label('', { x: LEFT, y: 8, width: WIDTH, align: 'center', size: 17 }),
    txt_tip: label('', { x: LEFT, y: 382, width: WIDTH, align: 'center', size: 14, color: 'bad' }),
    txt_con: label('', { x: LEFT, y: 334, width: WIDTH, align: 'center', size: 14, lineHeight: 18 }),
    fastGro: group(
      { x: LEFT + 20, y: 424 },
      { fast_check: checkBox('', {}), txt_fast: label('快速合成', { x: 30, y: 2, color: 'heading', touchEnabled: true }) },
    ),
    btn1: button('合 成', { main: true, x: LEFT + (WIDTH - 150) / 2, y: 412, width: 150, height: 40 }),
    fastcostGro: group(
      { x: LEFT + 48, y: 100 },
      {
        fastBg: image('panel', { width: 380, height: 230, grid: 48, touchEnabled: true }),
        txt_fastto: label('', { x: 24, y: 24, width: 332, lineHeight: 24, align: 'center' }),
        costlist: list(BagEquipRender50, { x: 34, y: 92, columns: 5, gap: 12 }),
        btn_cancel: button('取 消', { x: 50, y: 172 }),
        btn_sure: button('确 定', { x: 210, y: 172 }),
      },
    ),
  },
);

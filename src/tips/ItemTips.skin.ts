import { EquipItemRender } from '../controls/EquipItemRender.ts';
import { group, image, label, partOf, scroller, skin } from '../kit/skin.ts';

export const WIDTH = 292;
export const INSET = 14;
export const INNER = WIDTH - 2 * INSET;
/** Shows all that shines, within the cell. */
class TipIcon extends EquipItemRender {
  protected override readonly hidden = 0;
  protected override readonly nirvanaScale = 50;
  /** The second ground is left out. */
  protected override soulGround(level: number): number {
    return level > 1 ? level + 1 : level;
  }
}
export const ItemTipsSkin = skin(
  { width: WIDTH, height: 200 },
  {
    bg: image('card', { width: WIDTH, height: 200, grid: 16 }),
    eff_s: group({ measurable: false }, {}),
    titleimgGro1: group({ measurable: false }, {}),
    nameGro: group({ x: INSET, y: 12, width: INNER, height: 28 }, { txt_name: label('', { size: 18, bold: true }) }),
    icon: partOf(TipIcon)({ x: INSET, y: 46 }),
    txt_lv: label('', { x: 86, y: 46, width: WIDTH - 100, size: 14, lineHeight: 21 }),
    hasWear: label('', { x: WIDTH - INSET - 60, y: 16, width: 60, size: 13, color: 'good', align: 'right' }),
    img_gro: image('', { x: WIDTH - INSET - 36, y: 74, width: 36, height: 36 }),
    // Taps in a scroller of that name don't close the tip.
    s1: scroller(
      { name: 'arm_s', x: INSET, y: 120, width: INNER },
      { preGro: group({ columns: 1, gapY: 12 }, { mainGro: group({ width: INNER }, {}) }) },
    ),
    btnGro: group({ x: INSET, columns: 2, gap: 8 }, {}),
    txt_itemId: label('', { x: INSET, width: INNER, size: 12, color: 'quiet', align: 'right' }),
  },
);

// The tooltip of everything that is not equipment.
import { gd } from '../globals.ts';
import { ItemCol } from '../tables/items.ts';
import { Html } from '../utils/Html.ts';
import { Logic } from '../utils/Logic.ts';
import { ItemTips } from './ItemTips.ts';
import type { Piece } from './piece.ts';
import { ITEM } from './sections.ts';

export class ToolTipsSimple extends ItemTips {
  protected readonly sections = ITEM;
  /** Its kind, how many the player has, and from which level it can be used. */
  protected about({ row }: Piece): string {
    const level = row[ItemCol.needLevel] ?? 0;
    const met = Logic.itemConditon(row, 1) ? 228 : 49;
    return [
      `类型：${row[ItemCol.typeText] ?? '道具'}`,
      `拥有：${Html.numToWan(gd.bag.getCount(row[ItemCol.id], true))}`,
      level > 1 && Html.str(`需要等级：${level}级`, Logic.getCol(met)),
    ]
      .filter(Boolean)
      .join('\n');
  }
}

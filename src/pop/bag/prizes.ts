// What a box or wheel may hold: its row lists item and count pairs, joined by ";".
import type { Cell } from '../../controls/BagEquipRender.ts';
import { itemName } from '../../controls/itemName.ts';
import { GridFactory } from '../../data/items/GridFactory.ts';
import { assign } from '../../engine/assign.ts';
import { cm } from '../../globals.ts';
import { Label } from '../../kit/label.ts';
import { ItemCol } from '../../tables/items.ts';
import { pairs } from '../../utils/packed.ts';
import { WareHouseBagEquipRender } from './WareHouseBagEquipRender.ts';

export const prizesOf = (itemId: number): NonNullable<Cell>[] =>
  (cm.item[itemId]?.[ItemCol.useParam] ?? '')
    .split(';')
    .flatMap((prize) => pairs(prize))
    // Taps choose; the mouse that rests on a prize sees its tooltip.
    .map(([id, count]) => assign(GridFactory.createItemGridVo(id, undefined, count), { from: 10 }));

/** A prize that can be chosen, with its name below. */
export class PrizeCell extends WareHouseBagEquipRender {
  protected override readonly framed = true;
  private readonly caption = assign(new Label(), { x: -20, y: 64, width: 100, size: 13, align: 'center' });

  protected override createChildren(): void {
    super.createChildren();
    this.addChild(this.caption);
  }
  protected override dataChanged(): void {
    super.dataChanged();
    assign(this.caption, itemName(this.data?.itemId));
  }
}

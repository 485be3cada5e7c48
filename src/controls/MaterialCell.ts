// The cell of a material: how many there are of it, and how many are needed.
import { gd } from '../globals.ts';
import { partOf } from '../kit/skin.ts';
import { Html } from '../utils/Html.ts';
import { BagEquipRender } from './BagEquipRender.ts';

export class MaterialCell extends BagEquipRender {
  protected override dataChanged(): void {
    super.dataChanged();
    const { itemId = 0, count = 0, owned = gd.bag.getCount(itemId, { merge: true, plain: true }) } = this.data ?? {};
    const text = itemId ? `${Html.numToWan(owned)}/${Html.numToWan(count)}` : '';
    this.write('count', '', {});
    this.write('need', text, { x: -20, y: 64, width: 100, align: 'center' }, owned < count ? 'bad' : 'good');
  }
}
export const materialCell = partOf(MaterialCell);

// A material: how many there are of it, and how many are needed.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { Html } from '../../utils/Html.ts';

export class MaterialCell extends BagEquipRender {
  owned = 0;
  needed = 0;

  protected override dataChanged(): void {
    super.dataChanged();
    const text = this.data?.itemId ? `${Html.numToWan(this.owned)}/${this.needed}` : '';
    const enough = this.owned >= this.needed;
    const place = { x: -20, y: 64, width: 100, align: 'center' } as const;
    this.write('enough', enough ? text : '', { ...place, color: Html.New161 });
    this.write('short', enough ? '' : text, { ...place, color: Html.New165 });
  }
}

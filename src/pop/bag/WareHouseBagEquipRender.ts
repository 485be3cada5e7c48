// The cell of things that are not in the bag: an arrow tells what would be better than the worn piece.
import { BagEquipRender } from '../../controls/BagEquipRender.ts';
import { isBetter } from '../../controls/RealBagEquipRender.ts';
import { ItemGridData } from '../../data/items/GridData.ts';
import { gd } from '../../globals.ts';
import { ItemCol } from '../../tables/items.ts';

const fits = (wanted: number | undefined, own: number) => !wanted || wanted === own;

export class WareHouseBagEquipRender extends BagEquipRender {
  protected override dataChanged(): void {
    super.dataChanged();
    const { data } = this;
    const row = data instanceof ItemGridData && !data.isNull ? data.config : undefined;
    const { career, sex } = gd.player;
    const better = row && fits(row[ItemCol.career], career) && fits(row[ItemCol.sex], sex) && isBetter(data ?? {});
    this.draw('powerChange', better ? 'c_bg17' : '');
  }
}

// A page with what shows costs and sells, for their tests and for the eye.
import { CostComponent } from '../src/controls/CostComponent.ts';
import { runningText } from '../src/controls/RunningText.ts';
import { StoreFastBuyRender } from '../src/controls/StoreFastBuyRender.ts';
import { cm } from '../src/globals.ts';
import { group, list, skin } from '../src/kit/skin.ts';
import { skinned } from '../src/kit/skinned.ts';
import type { StoreRow } from '../src/tables/shops.ts';
import { UIBase } from '../src/ui/UIBase.ts';

const CostsPageSkin = skin(
  { width: 848, height: 460 },
  {
    grp_cost: group({}, {}),
    grp_free: group({ y: 32 }, {}),
    txt_long: runningText({ y: 64, width: 120, text: '一个很长很长很长的名字' }),
    rows: list(StoreFastBuyRender, { x: 420, gap: 8 }),
  },
);
export class CostsPage extends skinned(UIBase, CostsPageSkin) {
  cost?: CostComponent;
  protected override refr(): void {
    this.cost = new CostComponent(this.grp_cost);
    this.cost.setCost('1#1000&3001#100000');
    new CostComponent(this.grp_free).setCost('');
    const [pill, chest] = [cm.store[111], cm.store[112]] as StoreRow[];
    this.rows.items = [
      { ...(pill as StoreRow), autoUse: 1, showText: '升级更快' },
      { ...(chest as StoreRow), price: '5#10' },
    ];
  }
}

// The windows that show a shop.
import { StoreData } from '../../data/StoreData.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { StoreRadio } from '../../utils/rules/payment.ts';
import { ExpBankPop } from './ExpBankPop.ts';
import { RechargePage } from './RechargePage.ts';
import { StoreTabSkin } from './Store.skin.ts';
import { shopPage } from './Store.ts';

/** The shop of materials for those who were reborn. */
const REBIRTH_SHOP = 6;

/** The goods of the mall by what one comes for; links name the tab. */
export class Mall extends TabCommon {
  protected override readonly parentType = UIType.store;
  protected override tabs: Record<number, Tab> = {
    0: { name: '常用', page: shopPage(StoreData.Store_Prop, StoreTabSkin) },
    1: { name: '道具', page: shopPage(StoreData.Store_Tools, StoreTabSkin) },
    2: { name: '材料', page: shopPage(StoreData.Store_Materials, StoreTabSkin) },
    3: { name: '法宝', page: shopPage(StoreData.Store_Relics, StoreTabSkin) },
    4: { name: '装扮', page: shopPage(StoreData.Store_Looks, StoreTabSkin) },
  };
  /** The window keeps its own: 装扮 is another one's. */
  protected override setLabelTitle(): void {}
}
export class StorePop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    [StoreRadio.sc]: { name: '商城', page: Mall },
    [StoreRadio.cz]: { name: '充值', page: RechargePage },
    2: { name: '声望', page: shopPage(StoreData.Store_RYZC) },
    3: { name: '武学', page: shopPage(StoreData.Store_JNTP) },
  };
}
export class StoreCailiaoPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '材料', page: shopPage(StoreData.Store_Limit) } };
}
export class UnionStore extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '行会', page: shopPage(StoreData.Store_Hanghui) } };
}
export class StoreReinPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    0: { name: '经验', page: ExpBankPop },
    1: { name: '材料', page: shopPage(REBIRTH_SHOP) },
  };
}
/** What merchants on the maps sell for gold. */
export class NpcStore extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '杂货', page: shopPage(StoreData.Store_Npc) } };
}

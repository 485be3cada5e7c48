// The windows that show a shop.
import { StoreData } from '../../data/StoreData.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { StoreRadio } from '../../utils/rules/payment.ts';
import { ExpBankPop } from './ExpBankPop.ts';
import { RechargePage } from './RechargePage.ts';
import { shopPage } from './Store.ts';

/** The shop of materials for those who were reborn. */
const REBIRTH_SHOP = 6;

export class StorePop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    [StoreRadio.sc]: { name: '商城', page: shopPage(StoreData.Store_Prop) },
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

// The packs of VIP levels, with an activity that was put beside them.
import { gd } from '../../globals.ts';
import { activityTab } from '../../ui/ActivityPages.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import type { UIBase } from '../../ui/UIBase.ts';
import { widen } from '../../ui/widen.ts';
import { VipStore2 } from './VipStore2.ts';

export class WelfarePanel extends TabCommon {
  protected override parentType = 546;
  protected override tabs: Record<number, Tab> = {
    0: { name: '特权礼包', page: VipStore2, hint: () => gd.angler.vipPackHint },
    ...activityTab(546, 1, this.tabKey),
  };

  /** Those of activities are made for less room. */
  protected override pageOf(tab: number): UIBase | null {
    const page = super.pageOf(tab);
    if (page && this.tabs[tab]?.activity) widen(this.group_page.addChild(page), this.width);
    return page;
  }
}

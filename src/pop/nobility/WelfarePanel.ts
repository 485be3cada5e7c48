// The packs of VIP levels, with an activity that was put beside them.
import { activityTab } from '../../ui/ActivityPages.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import { VipStore2 } from './VipStore2.ts';

export class WelfarePanel extends TabCommon {
  protected override parentType = 546;
  protected override tabs = { 0: { name: '特权礼包', page: VipStore2 }, ...activityTab(546, 1, this.tabKey) };
}

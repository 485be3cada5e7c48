// Devouring in a window of its own, and what it gives back.
import { RewardPop } from '../../alert/RewardPop.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { DevourPanel } from './DevourPanel.ts';

export class DevourPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '测试', page: DevourPanel } };
}
export class DevourRewardDiglog extends RewardPop {
  protected override refr(): void {
    const won = (this.opd.data ?? {}) as Record<number, number>;
    if (!Array.isArray(won)) this.opd.data = Object.entries(won).map(([itemId, count]) => ({ itemId: Number(itemId), count }));
    super.refr();
  }
}

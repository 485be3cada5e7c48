// What devouring gives back.
import { RewardPop } from '../../alert/RewardPop.ts';

export class DevourRewardDiglog extends RewardPop {
  protected override refr(): void {
    const won = (this.opd.data ?? {}) as Record<number, number>;
    if (!Array.isArray(won)) this.opd.data = Object.entries(won).map(([itemId, count]) => ({ itemId: Number(itemId), count }));
    super.refr();
  }
}

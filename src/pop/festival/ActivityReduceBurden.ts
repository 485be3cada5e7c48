// A lighter burden: what routine play gives can be taken without playing, at the highest tier that the player has reached.
import { Reward } from '../../data/ActivityData.ts';
import type { Note } from '../../data/notifications.ts';
import { cm, gd, net, uim } from '../../globals.ts';
import { list, scroller } from '../../kit/skin.ts';
import { skinned } from '../../kit/skinned.ts';
import type { BurdenRow } from '../../tables/activities.ts';
import { UIData } from '../../ui/UIData.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { Logic } from '../../utils/Logic.ts';
import { type Tier, tiersOf } from '../../utils/rules/tiers.ts';
import { ActivityPage } from '../activity/ActivityPage.ts';
import { activitySkin, below } from '../activity/activitySkin.ts';
import { type Offer, OfferRow } from '../activity/OfferRow.ts';

export class ReduceBurdenRender extends OfferRow<Tier> {
  protected offer({ kind, row }: Tier): Offer {
    const taken = gd.activity.burdenTaken[row.activityId]?.includes(kind);
    return {
      text: row.name,
      note: '每日可直接领取一次',
      rewards: row.reward,
      state: taken ? Reward.claimed : Reward.ready,
      claim: () => net.ActivityModel.ins().claim(row.activityId, kind, row.id, 1),
      ready: '一键领取',
    };
  }
}
const BurdenSkin = activitySkin({ scroll: scroller(below(), { list: list(ReduceBurdenRender, { gap: 8 }) }) });
export class ActivityReduceBurden extends skinned(ActivityPage, BurdenSkin) {
  protected override readonly redraws = new Set<Note>(['burdenTaken', 'gatesChanged']);

  protected override refr(): void {
    super.refr();
    this.bindSubject(gd.boss, gd.player);
  }
  override update(id: Note, payload?: unknown): void {
    super.update(id, payload);
    if (id === 'burdenReward') uim.show(UIType.rewards, new UIData((payload as { reward: readonly object[] }).reward, 1));
  }
  protected override updateInfo(): void {
    this.list.items = tiersOf(cm.clean as Record<string, Record<string, BurdenRow>>, this.actMsg.id, Logic.checkCondition);
  }
}

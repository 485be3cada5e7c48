// The challenges of the day. Its tabs are addressed by number from many places.
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { ActivityDaTing } from './ActivityDaTing.ts';

export const bossChallengePopSubUi = { DAILY_ACTIVITY: 9 } as const;

export class BossChallengePop extends PopCommon {
  protected override tabs: Record<number, Tab> = { [bossChallengePopSubUi.DAILY_ACTIVITY]: { name: '活动', page: ActivityDaTing } };

  protected override refr(): void {
    // A tab that is not offered gives way to the first one.
    if (!this.tabNumbers.includes(this.opd.num(0))) this.opd.args.length = 0;
    super.refr();
  }
}

// The challenges of the day. Its tabs are addressed by number from many places.

import type { Note } from '../../data/notifications.ts';
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { bossChallengePopSubUi as Page } from '../../utils/rules/bosses.ts';
import { ActivityDaTing } from '../calendar/ActivityDaTing.ts';
import { BossAnDianPop } from './BossAnDianPop.ts';
import { BossShouLingPop } from './BossShouLingPop.ts';
import { BossZhizunPop } from './BossZhizunPop.ts';
import { PersonalBossPop } from './PersonalBossPop.ts';
import { XuanShang } from './XuanShang.ts';

export class BossChallengePop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = {
    [Page.shouling]: { name: '首领', page: BossShouLingPop },
    [Page.zhizun]: { name: '霸主', page: BossZhizunPop },
    // These four have no page: the tables keep them closed.
    [Page.bossARPGListPop]: { name: '圣域BOSS' },
    [Page.bossMj]: { name: '秘境BOSS' },
    [Page.bossBg]: { name: '虚空BOSS' },
    [Page.bossDropLog]: { name: '记录' },
    [Page.PersonalBoss]: { name: '个人', page: PersonalBossPop, hint: () => !!gd.angler.personalBossHint },
    [Page.DAILY_ACTIVITY]: { name: '活动', page: ActivityDaTing },
    [Page.andian]: { name: '暗殿', page: BossAnDianPop },
    // Whoever has done all bounties needs no list of them.
    [Page.XuanShang]: {
      get name() {
        return gd.xuanShang.isXsAllComplete() ? '' : '悬赏';
      },
      page: XuanShang,
      hint: () => gd.xuanShang.checkHint(),
    },
  };

  protected override refr(): void {
    // A tab that is not offered gives way to the first one.
    if (!this.tabNumbers.includes(this.opd.num(0))) this.opd.args.length = 0;
    super.refr();
    this.bindSubject(gd.xuanShang);
  }
  override update(id: Note): void {
    if (id !== 'bounties') return;
    // Whoever has just claimed the last one is still reading.
    if (this.page instanceof XuanShang) this.updaRedHint();
    else this.showRadio();
  }
}

// The guide: handbook, trials of the day, announcements, and what was missed.
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { DailyPanel } from './DailyPanel.ts';
import { FuliPanel } from './FuliPanel.ts';
import { FuliRetrievePanel } from './FuliRetrievePanel.ts';
import { GuidePanel } from './GuidePanel.ts';

export const GuidePopRadio = { begin: -1, mj: 0, mb: 1, gg: 2, mj1: 3, zh: 4 } as const;
/** The groups of pages behind both tabs of the handbook. */
const GROUPS: Record<number, number | undefined> = { [GuidePopRadio.mj]: 1, [GuidePopRadio.mj1]: 2 };

export class GuidePop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    [GuidePopRadio.mj]: { name: '秘籍', page: GuidePanel, hint: () => gd.lilian.checkZnHintByType2(1) },
    [GuidePopRadio.mb]: { name: '目标', page: DailyPanel, hint: () => gd.lilian.checkHint() },
    [GuidePopRadio.gg]: { name: '公告', page: FuliPanel },
    [GuidePopRadio.mj1]: { name: '图鉴', page: GuidePanel, hint: () => gd.lilian.checkZnHintByType2(2) },
    [GuidePopRadio.zh]: { name: '找回', page: FuliRetrievePanel, hint: () => gd.angler.retrieve === 1 },
  };

  protected override onRadioSelected(tab: number): void {
    if (GROUPS[tab]) this.opd.data = GROUPS[tab];
    super.onRadioSelected(tab);
  }
}

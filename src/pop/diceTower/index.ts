import type { Feature } from '../../features.ts';
import { HomeRightActiveType } from '../../homeui/side/scenes.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { WeeklyBossPanel } from '../beastHunt/WeeklyBossPanel.ts';
import { Store } from '../store/Store.ts';
import { H5LingLongTaCtrl } from './H5LingLongTaCtrl.ts';
import { LingLongTaCircle } from './LingLongTaCircle.ts';
import { LingLongTaReward } from './LingLongTaReward.ts';
import { LingLongTaTitleAlert } from './LingLongTaTitleAlert.ts';
import { LingLongTaTouziChoose } from './LingLongTaTouziChoose.ts';

/** Its pages have no buttons: whoever opens it names one. */
class LingLongTaPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = {
    1: { name: '', title: '玲珑塔', page: LingLongTaReward },
    2: { name: '', title: '玲珑塔', page: LingLongTaCircle },
    3: { name: '', title: '围剿异兽', page: WeeklyBossPanel },
    4: { name: '', title: '侠义商店', page: Store },
  };
  protected override refr(): void {
    this.opd.args[0] ||= 1;
    super.refr();
  }
}

export const feature: Feature = {
  windows: { [UIType.towerInvestment]: LingLongTaTouziChoose, [UIType.diceTower]: LingLongTaPop, [UIType.diceTitle]: LingLongTaTitleAlert },
  scenePanels: { [HomeRightActiveType.LING_LONG_TA]: () => new H5LingLongTaCtrl() },
};

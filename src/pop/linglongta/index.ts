import type { Feature } from '../../features.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { Store } from '../store/Store.ts';
import { WeeklyBossPanel } from '../weekly/WeeklyBossPanel.ts';

/** Its pages are opened by number and have no buttons; which shop it is says what the window is opened with. */
class LingLongTaPop extends PopCommon {
  protected override tabs: Record<number, Tab> = {
    3: { name: '', title: '围剿异兽', page: WeeklyBossPanel },
    4: { name: '', title: '侠义商店', page: Store },
  };
}
export const feature: Feature = { windows: { 703: LingLongTaPop } };

import type { Feature } from '../../features.ts';
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { TianTiDialog } from './TianTiDialog.ts';
import { TianTiPop_tt } from './TianTiPop_tt.ts';

class TianTi extends TabCommon {
  protected override readonly parentType = UIType.ladder;
  protected override tabs: Record<number, Tab> = {
    0: { name: '王者争霸', page: TianTiPop_tt, hint: () => gd.angler.tianti_times === 1 },
  };
}
class TianTiPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '王者争霸', page: TianTi } };
}
export const feature: Feature = { windows: { [UIType.ladder]: TianTiPop, [UIType.ladderLeaders]: TianTiDialog } };

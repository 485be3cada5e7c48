import type { Feature } from '../../features.ts';
import { gd } from '../../globals.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import { TabCommon } from '../../ui/TabCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { TianTiDialog } from './TianTiDialog.ts';
import { TianTiPop_tt } from './TianTiPop_tt.ts';

const LADDER = 590;
class TianTi extends TabCommon {
  protected override readonly parentType = LADDER;
  protected override tabs: Record<number, Tab> = {
    0: { name: '王者争霸', page: TianTiPop_tt, hint: () => gd.angler.tianti_times === 1 },
  };
}
class TianTiPop extends PopCommon {
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '王者争霸', page: TianTi } };
}
export const feature: Feature = { windows: { [LADDER]: TianTiPop, 607: TianTiDialog } };

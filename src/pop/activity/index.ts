import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { FuliPopSignin } from '../welfare/FuliPopSignin.ts';
import { ActivityJustShow } from './ActivityJustShow.ts';
import { ActivityNewXunBaoPop } from './ActivityNewXunBaoPop.ts';
import { ActivityPop } from './ActivityPop.ts';
import { ActiveButtonsUICtrl } from './bar/ActiveButtonsUICtrl.ts';
import { FangzhouPop } from './FangzhouPop.ts';
import { HallOfFamePanel } from './HallOfFamePanel.ts';
import { ActivityLevelAlthletics, ActivityLevelAlthleticsLong } from './LevelRace.ts';
import { NewFirstChargezhigou } from './NewFirstChargezhigou.ts';

export const feature: Feature = {
  windows: {
    [UIType.activityButtons]: ActiveButtonsUICtrl,
    [UIType.firstPurchase]: NewFirstChargezhigou,
    [UIType.activities]: ActivityPop,
  },
  pages: {
    2: ActivityLevelAlthletics,
    26: ActivityLevelAlthleticsLong,
    47: NewFirstChargezhigou,
    99: FuliPopSignin,
    191: HallOfFamePanel,
    300: FangzhouPop,
    666: ActivityNewXunBaoPop,
    10001: ActivityJustShow,
  },
};

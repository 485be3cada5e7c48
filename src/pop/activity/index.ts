import type { Feature } from '../../features.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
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
    [ShowType.levelRace]: ActivityLevelAlthletics,
    [ShowType.longLevelRace]: ActivityLevelAlthleticsLong,
    [ShowType.firstPurchase]: NewFirstChargezhigou,
    [ShowType.signIn]: FuliPopSignin,
    [ShowType.hallOfFame]: HallOfFamePanel,
    [ShowType.ark]: FangzhouPop,
    [ShowType.hunt]: ActivityNewXunBaoPop,
    [ShowType.announcement]: ActivityJustShow,
  },
};

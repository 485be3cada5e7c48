import type { Feature } from '../features.ts';
import { ActivityAdvanceCtrl } from './ActivityAdvanceCtrl.ts';
import { H5BuffInfoDialog } from './buffs/H5BuffInfoDialog.ts';
import { HomeUiDownCtrl } from './desktop/HomeUiDownCtrl.ts';
import { MainUICtrl } from './desktop/MainUICtrl.ts';
import { H5ExpChangeBuffView } from './H5ExpChangeBuffView.ts';
import { H5HeroCtrl } from './H5HeroCtrl.ts';
import { H5HomeUIDownCtrl } from './H5HomeUIDownCtrl.ts';
import { HomeSmallMapCtrl } from './HomeSmallMapCtrl.ts';
import { HomeUIVirtual } from './HomeUIVirtual.ts';
import { RandomSkillBtn1 } from './keys/RandomSkillBtn1.ts';
import { MainUICtrlB } from './MainUICtrlB.ts';
import { H5RightActiveCtrl } from './side/H5RightActiveCtrl.ts';
import { HomeRightActiveCtrl } from './side/HomeRightActiveCtrl.ts';
import { BloodMainView } from './target/BloodMainView.ts';
import { BossTaskView } from './tasks/BossTaskView.ts';
import { TaskNewDialog } from './tasks/TaskNewDialog.ts';

export const feature: Feature = {
  windows: {
    202: MainUICtrlB,
    203: HomeUiDownCtrl,
    209: BloodMainView,
    213: HomeSmallMapCtrl,
    215: HomeRightActiveCtrl,
    220: H5HomeUIDownCtrl,
    221: ActivityAdvanceCtrl,
    224: BossTaskView,
    226: H5RightActiveCtrl,
    236: H5HeroCtrl,
    237: H5ExpChangeBuffView,
    702: H5BuffInfoDialog,
    231: HomeUIVirtual,
    800: TaskNewDialog,
    855: RandomSkillBtn1,
  },
  desktop: { 202: MainUICtrl },
};

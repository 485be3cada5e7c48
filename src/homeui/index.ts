import type { Feature } from '../features.ts';
import { UIType } from '../ui/uiTypes.ts';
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
import { NewsCard } from './NewsCard.ts';
import { H5RightActiveCtrl } from './side/H5RightActiveCtrl.ts';
import { HomeRightActiveCtrl } from './side/HomeRightActiveCtrl.ts';
import { BloodMainView } from './target/BloodMainView.ts';
import { BossTaskView } from './tasks/BossTaskView.ts';
import { TaskNewDialog } from './tasks/TaskNewDialog.ts';

export const feature: Feature = {
  windows: {
    [UIType.mainScreen]: MainUICtrlB,
    [UIType.desktopBar]: HomeUiDownCtrl,
    [UIType.targetBar]: BloodMainView,
    [UIType.smallMap]: HomeSmallMapCtrl,
    [UIType.desktopPanel]: HomeRightActiveCtrl,
    [UIType.touchBar]: H5HomeUIDownCtrl,
    [UIType.eventNotice]: ActivityAdvanceCtrl,
    [UIType.taskBoss]: BossTaskView,
    [UIType.sidePanel]: H5RightActiveCtrl,
    [UIType.heroStrip]: H5HeroCtrl,
    [UIType.experienceBuff]: H5ExpChangeBuffView,
    [UIType.buffs]: H5BuffInfoDialog,
    [UIType.news]: NewsCard,
    [UIType.stick]: HomeUIVirtual,
    [UIType.newTask]: TaskNewDialog,
    [UIType.lentSkill]: RandomSkillBtn1,
  },
  desktop: { [UIType.mainScreen]: MainUICtrl },
};

import type { Feature } from '../../features.ts';
import { PopCommon } from '../../ui/PopCommon.ts';
import type { Tab } from '../../ui/TabHost.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { BaomingPanel } from './BaomingPanel.ts';
import { GuozhanPanel } from './GuozhanPanel.ts';
import { GuozhanPositionPop } from './GuozhanPositionPop.ts';
import { GuozhanRank } from './GuozhanRank.ts';
import { GuozhanTaskPop } from './GuozhanTaskPanel.ts';
import { GuozhanTime } from './GuozhanTime.ts';
import { OfficersPop } from './OfficersPop.ts';
import { WarGuidePop } from './WarGuidePop.ts';

class GuozhanPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = {
    0: { name: '国家', page: GuozhanPanel },
    1: { name: '官职', page: GuozhanPositionPop },
    2: { name: '排行', page: GuozhanRank },
  };
}
class BaomingPop extends PopCommon {
  static override readonly traits = { leadsToMap: true } as const;
  protected override tabs: Record<number, Tab> = { 0: { name: '', title: '国战报名', page: BaomingPanel } };
}

export const feature: Feature = {
  windows: {
    [UIType.warSignUp]: BaomingPop,
    [UIType.nationWar]: GuozhanPop,
    [UIType.warTasks]: GuozhanTaskPop,
    [UIType.warCountdown]: GuozhanTime,
    [UIType.warOfficers]: OfficersPop,
    [UIType.warGuide]: WarGuidePop,
  },
};

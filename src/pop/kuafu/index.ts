import type { Feature } from '../../features.ts';
import { HomeRightActiveType } from '../../homeui/side/scenes.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { DaKuafuPop } from './DaKuafuPop.ts';
import { H5KFWorldWorldCtrl } from './H5KFWorldWorldCtrl.ts';
import {
  ChooseNewSkillPop,
  KuafuCaptureStrongholdRank,
  KuafuCaptureStrongholdReward,
  KuafuHonourBattleRank,
  KuafuTeamDialog,
  KuafuWzzbRank,
  KuafuWzzbResult,
} from './results.ts';
import { KuafuRewardDialog, KuafuWorldBossInfomation, KuafuWorldBossResultPop } from './worldBoss.ts';

export const feature: Feature = {
  windows: {
    318: DaKuafuPop,
    585: KuafuRewardDialog,
    677: KuafuWorldBossResultPop,
    741: KuafuHonourBattleRank,
    753: KuafuCaptureStrongholdReward,
    754: KuafuCaptureStrongholdRank,
    767: KuafuTeamDialog,
    769: KuafuWorldBossInfomation,
    774: KuafuWzzbRank,
    [UIType.battleResult]: KuafuWzzbResult,
    [UIType.battleBlessing]: ChooseNewSkillPop,
  },
  scenePanels: { [HomeRightActiveType.KFWorldBoss]: () => new H5KFWorldWorldCtrl() },
};

import type { Feature } from '../../features.ts';
import { HomeRightActiveType } from '../../homeui/side/scenes.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ChooseNewSkillPop } from './blessing.ts';
import { DaKuafuPop } from './DaKuafuPop.ts';
import { H5KFWorldWorldCtrl } from './H5KFWorldWorldCtrl.ts';
import { KuafuVoskPop } from './KuafuVoskPop.ts';
import { KuafuTeamDialog } from './party.ts';
import { KuafuCaptureStrongholdRank, KuafuWzzbRank } from './ranks.ts';
import { KuafuCaptureStrongholdReward, KuafuHonourBattleRank, KuafuWzzbResult } from './results.ts';
import { KuafuRewardDialog, KuafuWorldBossInfomation, KuafuWorldBossResultPop } from './worldBoss.ts';

export const feature: Feature = {
  windows: {
    [UIType.sharedServers]: DaKuafuPop,
    [UIType.crossSiege]: KuafuVoskPop,
    [UIType.crossRewards]: KuafuRewardDialog,
    [UIType.worldBossResult]: KuafuWorldBossResultPop,
    [UIType.islandRanks]: KuafuHonourBattleRank,
    [UIType.strongholdResult]: KuafuCaptureStrongholdReward,
    [UIType.strongholdRanks]: KuafuCaptureStrongholdRank,
    [UIType.otherTeams]: KuafuTeamDialog,
    [UIType.worldBossBonus]: KuafuWorldBossInfomation,
    [UIType.contestRanks]: KuafuWzzbRank,
    [UIType.battleResult]: KuafuWzzbResult,
    [UIType.battleBlessing]: ChooseNewSkillPop,
  },
  scenePanels: { [HomeRightActiveType.KFWorldBoss]: () => new H5KFWorldWorldCtrl() },
};

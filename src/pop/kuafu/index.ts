import type { Feature } from '../../features.ts';
import { HomeRightActiveType } from '../../homeui/side/scenes.ts';
import { DaKuafuPop } from './DaKuafuPop.ts';
import { H5KFWorldWorldCtrl } from './H5KFWorldWorldCtrl.ts';
import { KuafuRewardDialog, KuafuWorldBossInfomation, KuafuWorldBossResultPop } from './worldBoss.ts';

export const feature: Feature = {
  windows: { 318: DaKuafuPop, 585: KuafuRewardDialog, 677: KuafuWorldBossResultPop, 769: KuafuWorldBossInfomation },
  scenePanels: { [HomeRightActiveType.KFWorldBoss]: () => new H5KFWorldWorldCtrl() },
};

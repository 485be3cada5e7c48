import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityDragonBallRew } from './ActivityDragonBallRew.ts';
import { guozhanXunbaoDialog } from './guozhanXunbaoDialog.ts';
import { ActiveCrystalXunbaoPop, ActivityDragonBallXunbaoPop, XunBaoGZPop, XunBaoPop } from './hosts.ts';
import { XunBaoReward } from './XunBaoReward.ts';

export const feature: Feature = {
  windows: {
    [UIType.ballHuntPreview]: guozhanXunbaoDialog,
    [UIType.dragonBallRewards]: ActivityDragonBallRew,
    [UIType.ballHuntResult]: XunBaoReward,
  },
  pages: { 166: XunBaoPop, 167: ActivityDragonBallXunbaoPop, 169: ActiveCrystalXunbaoPop, 600: XunBaoGZPop },
};

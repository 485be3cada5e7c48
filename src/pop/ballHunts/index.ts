import type { Feature } from '../../features.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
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
  pages: {
    [ShowType.treasureHunt]: XunBaoPop,
    [ShowType.ballHunt]: ActivityDragonBallXunbaoPop,
    [ShowType.crystalHunt]: ActiveCrystalXunbaoPop,
    [ShowType.cardHunt]: XunBaoGZPop,
  },
};

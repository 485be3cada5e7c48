import type { Feature } from '../../features.ts';
import { ActivityDragonBallRew } from './ActivityDragonBallRew.ts';
import { guozhanXunbaoDialog } from './guozhanXunbaoDialog.ts';
import { ActiveCrystalXunbaoPop, ActivityDragonBallXunbaoPop, XunBaoGZPop, XunBaoPop } from './hosts.ts';
import { XunBaoReward } from './XunBaoReward.ts';

export const feature: Feature = {
  windows: { 321: guozhanXunbaoDialog, 572: ActivityDragonBallRew, 602: XunBaoReward },
  pages: { 166: XunBaoPop, 167: ActivityDragonBallXunbaoPop, 169: ActiveCrystalXunbaoPop, 600: XunBaoGZPop },
};

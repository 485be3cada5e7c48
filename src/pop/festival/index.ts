import type { Feature } from '../../features.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { ActivityGoals } from '../activity/ActivityGoals.ts';
import { ActivityAllSerHelp } from './ActivityAllSerHelp.ts';
import { ActivityExpRefining } from './ActivityExpRefining.ts';
import { ActivityGoldEgg } from './ActivityGoldEgg.ts';
import { ActivityMidAutumn } from './ActivityMidAutumn.ts';
import { ActivityReduceBurden } from './ActivityReduceBurden.ts';
import { ActivityVOSK } from './ActivityVOSK.ts';
import { ActivityWeekenMaster } from './ActivityWeekenMaster.ts';
import { ActivityAnimalContract, ActivityCrown } from './announcements.ts';
import { ActivityDial, ActivityLuckDial } from './dials.ts';
import { ActivityRecycleLog, FirstPiecePop } from './firstPieces.ts';
import { GradeRankDialog } from './GradeRankDialog.ts';
import { ActivityGradePunching, ActivityGradePunchingLong } from './gradeRace.ts';
import { ActivityLoginAward, ActivityLoginAwardNew } from './loginAwards.ts';
import { ActivityQufuGuanming, ActivityQufuGuanmingAlert, ActivityQufuGuanmingDialog, ActivityQufuGuanmingOld } from './naming.ts';
import { ActivityFirstKill3, ActivityRecycle } from './trophies.ts';

/** What is neither earned by recharging nor sold. */
export const feature: Feature = {
  windows: {
    [UIType.firstPiece]: FirstPiecePop,
    [UIType.levelRaceRanking]: GradeRankDialog,
    [UIType.sponsorship]: ActivityQufuGuanmingDialog,
    [UIType.sponsorRanking]: ActivityQufuGuanmingAlert,
  },
  pages: {
    [ShowType.race]: ActivityGradePunching,
    [ShowType.serverNaming]: ActivityQufuGuanmingOld,
    [ShowType.monthlyNaming]: ActivityQufuGuanming,
    [ShowType.castleSiege]: ActivityVOSK,
    [ShowType.expRefining]: ActivityExpRefining,
    [ShowType.longRace]: ActivityGradePunchingLong,
    [ShowType.sharedHelp]: ActivityAllSerHelp,
    [ShowType.dial]: ActivityDial,
    [ShowType.pathOfStrength]: ActivityGoals,
    [ShowType.deeds]: ActivityGoals,
    [ShowType.firstKills]: ActivityFirstKill3,
    [ShowType.bloodline]: ActivityGoals,
    [ShowType.mergedBounties]: ActivityGoals,
    [ShowType.ownRecycling]: ActivityRecycle,
    [ShowType.singleRecycling]: ActivityRecycle,
    [ShowType.suitRecycling]: ActivityRecycle,
    [ShowType.beastContract]: ActivityAnimalContract,
    [ShowType.recyclingLog]: ActivityRecycleLog,
    [ShowType.crown]: ActivityCrown,
    [ShowType.mergedCarnival]: ActivityGoals,
    [ShowType.feast]: ActivityGoals,
    [ShowType.weekendMaster]: ActivityWeekenMaster,
    [ShowType.valleyBattle]: ActivityGoals,
    [ShowType.loginRewards]: ActivityLoginAward,
    [ShowType.loginGifts]: ActivityLoginAwardNew,
    [ShowType.midAutumn]: ActivityMidAutumn,
    [ShowType.luckyDial]: ActivityLuckDial,
    [ShowType.goldenEggs]: ActivityGoldEgg,
    [ShowType.lighterBurden]: ActivityReduceBurden,
  },
};

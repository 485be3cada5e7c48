import type { Feature } from '../../features.ts';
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
    3: ActivityGradePunching,
    18: ActivityQufuGuanmingOld,
    19: ActivityQufuGuanming,
    23: ActivityVOSK,
    25: ActivityExpRefining,
    27: ActivityGradePunchingLong,
    44: ActivityAllSerHelp,
    45: ActivityDial,
    68: ActivityGoals,
    111: ActivityGoals,
    142: ActivityFirstKill3,
    151: ActivityGoals,
    160: ActivityGoals,
    418: ActivityRecycle,
    419: ActivityRecycle,
    420: ActivityRecycle,
    422: ActivityAnimalContract,
    426: ActivityRecycleLog,
    717: ActivityCrown,
    999: ActivityGoals,
    1000: ActivityGoals,
    9999: ActivityWeekenMaster,
    10000: ActivityGoals,
    19824: ActivityLoginAward,
    19828: ActivityLoginAwardNew,
    19834: ActivityMidAutumn,
    100004: ActivityLuckDial,
    100005: ActivityGoldEgg,
    101001: ActivityReduceBurden,
  },
};

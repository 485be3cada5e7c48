import type { Feature } from '../../features.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { HomeNewFakeVip } from './HomeNewFakeVip.ts';
import { NewFakeVipDialog } from './NewFakeVipDialog.ts';
import { ShenbinRankDialog } from './ShenbinRankDialog.ts';

export const feature: Feature = {
  windows: { [UIType.goals]: HomeNewFakeVip, [UIType.starGoals]: NewFakeVipDialog, [UIType.weaponRanking]: ShenbinRankDialog },
};

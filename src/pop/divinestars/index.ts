import type { Feature } from '../../features.ts';
import { HomeNewFakeVip } from './HomeNewFakeVip.ts';
import { NewFakeVipDialog } from './NewFakeVipDialog.ts';
import { ShenbinRankDialog } from './ShenbinRankDialog.ts';

export const feature: Feature = { windows: { 218: HomeNewFakeVip, 613: NewFakeVipDialog, 751: ShenbinRankDialog } };

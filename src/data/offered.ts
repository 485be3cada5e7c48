import type { ActivityRow } from '../tables/activities.ts';
import { ActivityPages } from '../ui/ActivityPages.ts';
import { ActivityTimeUtil } from '../utils/ActivityTimeUtil.ts';
import { Logic } from '../utils/Logic.ts';

/** The activity runs, and is for this player. */
export const isOffered = (row: ActivityRow | undefined): row is ActivityRow =>
  !!row &&
  Logic.isOpenToAll(ActivityPages.pages[row.showType]) &&
  ActivityTimeUtil.checkActivityState(row) &&
  Logic.checkCondition(row.conditions);

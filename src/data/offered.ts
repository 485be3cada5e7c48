import type { ActivityRow } from '../tables/activities.ts';
import { ActivityPages } from '../ui/ActivityPages.ts';
import { ActivityTimeUtil } from '../utils/ActivityTimeUtil.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs } from '../utils/packed.ts';

/** The activity runs, and is for this player. */
export const isOffered = (row: ActivityRow | undefined): row is ActivityRow =>
  !!row &&
  Logic.isOpenToAll(ActivityPages.pages[row.showType]) &&
  ActivityTimeUtil.checkActivityState(row) &&
  Logic.checkCondition(row.conditions);

const DIAMONDS = [2, 6];
/** What costs diamonds is for sale, and calls nobody. */
export const isForSale = (cost: string | undefined): boolean => pairs(cost).some(([id, count]) => count > 0 && DIAMONDS.includes(id));

// Which activities of a group the activity window offers.
import { isOffered } from '../../data/offered.ts';
import { cm, gd } from '../../globals.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
import { ActivityTimeUtil } from '../../utils/ActivityTimeUtil.ts';

/** Shown elsewhere. */
const NO_PAGE: readonly number[] = [ShowType.dailyRebate, ShowType.totalRecharge, ShowType.surprise];
/** Direct purchases that go once everything in them is bought. */
const SOLD_OUT = [317002, 46473];
/** Cumulative recharges of the server's first days and of those after a merge stand behind one tab. */
const TOGETHER: Record<number, string> = { 5: '开服累充', 28: '合服累充' };
const CUMULATIVE = 85;

export const sharedTab = ({ group, activityType }: ActivityRow): string | undefined =>
  activityType === CUMULATIVE ? TOGETHER[group] : undefined;

/** By their index. Recharges that share a picture come as one, and are filed in `charge3to4`. */
export function offeredIn(group: number): ActivityRow[] {
  const tiers: Record<string, ActivityRow[]> = {};
  gd.activity.charge3to4[group] = tiers;
  const taken = (row: ActivityRow): boolean => {
    const { id, showType, picture = '' } = row;
    if (showType === ShowType.payInvestment && gd.activity.payTZHasBought.includes(id)) return ActivityTimeUtil.checkActivityState(row);
    if (!isOffered(row)) return false;
    if (showType === ShowType.investment) return !gd.activity.checkFinshTouzi(id, group);
    if (showType === ShowType.doubleRecharge) return gd.angler.activity_groups[group]?.[id] !== undefined;
    if (showType === ShowType.rebate) return gd.activity.hasOpenGoals(id);
    if (showType !== ShowType.rechargeTiers) return true;
    tiers[picture] ??= [];
    return tiers[picture].push(row) === 1;
  };
  const rows = Object.values(cm.activitys).filter((row) => row?.group === group && !NO_PAGE.includes(row.showType) && taken(row));
  return (rows as ActivityRow[]).sort((a, b) => (a.index ?? 0) - (b.index ?? 0));
}
/** The activity whose tab leads to this one: its own, or the first of those that share a picture. */
export function tierTab(id: number): number {
  const { group = 0, showType, picture = '' } = cm.activitys[id] ?? {};
  return (showType === ShowType.rechargeTiers && gd.activity.charge3to4[group]?.[picture]?.[0]?.id) || id;
}
export function isSoldOut({ id, showType }: ActivityRow): boolean {
  if (showType !== ShowType.purchases || !SOLD_OUT.includes(id)) return false;
  const offers = Object.values(cm.purchase[id] ?? {}).filter((offer) => !!offer);
  return offers.length > 0 && offers.every((offer) => (gd.recharge.PurchaseInfo[offer.id]?.count ?? 0) >= offer.time);
}

// When an activity calls for the player: on its tab, and on the button of the bar that leads to it.
import { gd } from '../../globals.ts';
import type { ActivityRow } from '../../tables/activities.ts';
import { ShowType } from '../../tables/names/showTypes.ts';
import { splitNum } from '../../utils/packed.ts';
import { Reward } from '../ActivityData.ts';

/** `null` leaves it to what the activity's goals say. */
type Answer = boolean | null;
type Dot = {
  types?: readonly number[];
  activityTypes?: readonly number[];
  /** `opened`: its page was opened in this run. */
  lit: (row: ActivityRow, opened: boolean, onTab: boolean) => Answer;
};

const flagOf = ({ group, id }: ActivityRow): boolean => gd.angler.activity_groups[group]?.[id] === 1;
const byGoals = (row: ActivityRow): boolean => row.remind === 1 && flagOf(row);
/** Buttons also follow the goals where a tab has its own question alone. */
const orGoals = (lit: boolean, onTab: boolean): Answer => lit || (onTab ? false : null);

/** The first one that knows the row decides. */
const DOTS: readonly Dot[] = [
  { types: [ShowType.shopGifts], lit: (row, opened) => !opened && gd.activity.checkStoreAngler(row) },
  { types: [ShowType.privilegeGifts], lit: (row, opened) => !opened && gd.activity.checkStoreSellOut(row) },
  { types: [ShowType.beastContract], lit: (_, opened) => !opened && gd.activity.ContractLevel !== 3 },
  { activityTypes: [20], lit: (row, opened) => !opened && gd.activity.checkLianzhi(row) },
  { activityTypes: [509], lit: (row, opened, onTab) => !opened || (onTab ? flagOf(row) : null) },
  { activityTypes: [29], types: [ShowType.helpGifts], lit: (_, opened) => !opened },
  { types: [ShowType.lighterBurden], lit: (_, opened, onTab) => (onTab ? !opened : null) },
  { types: [ShowType.purchases], lit: ({ id }, _, onTab) => orGoals(gd.recharge.checkShowHint(id), onTab) },
  { types: [ShowType.gratitude], lit: ({ id }, _, onTab) => orGoals(gd.activity.checkGratitudeHint(id), onTab) },
  { types: [ShowType.surpriseGifts], lit: ({ id }) => gd.activity.checkSurGIftHint(id) },
  { types: [ShowType.dailyOffers], lit: ({ id }) => gd.activity.checkSurGIftHint(id, false) || gd.activity.rechargeRewardHint() },
  { types: [ShowType.dailyGifts], lit: (_row, _opened, onTab) => (onTab ? gd.activity.lcRechargeRewardHint() : null) },
  { types: [ShowType.singleRecharge], lit: () => gd.activity.checkOneRechargeHint() },
  { types: [ShowType.weekendMaster], lit: ({ id }) => gd.activity.weekendState(id) === Reward.ready },
  { types: [ShowType.goldenEggs], lit: ({ id }) => gd.activity.checkEggHint(id) },
  { types: [ShowType.midAutumn], lit: (_, opened) => !opened || null },
  { types: [ShowType.suitRecycling], lit: ({ id }, _, onTab) => (onTab && id === 420 ? gd.angler.activityArmRecycleHint === 1 : null) },
  { types: [ShowType.singleRecycling], lit: ({ id }, _, onTab) => (onTab && id === 419 ? gd.angler.activitySingleArmHint === 1 : null) },
  { types: [ShowType.payInvestment], lit: ({ id }) => gd.activity.checkPayTZHintByAid(id, true) },
  { types: [ShowType.tailoredGifts], lit: (_, opened) => !opened },
  { types: [ShowType.mergedBounties], lit: ({ id }) => gd.activity.checkMergeServerHint(id) },
  { types: [ShowType.secretOrder], lit: ({ id }) => gd.activity.checkMilingHint(id) },
  { types: [ShowType.hunt], lit: ({ id }) => gd.activity.checkMiBaoHint(id) },
  {
    types: [ShowType.doubleRecharge],
    lit({ id, param }, _, onTab) {
      if (!onTab) return null;
      const { currentDrawRewardCount: drawn = 0, totalRechargeCount: recharged = 0 } = gd.activity.RechargeDoubleInfo[id] ?? {};
      return drawn !== splitNum(param, '#')[1] && recharged > drawn;
    },
  },
  {
    types: [ShowType.freeGift, ShowType.discountGift],
    lit: ({ id }, _, onTab) => (onTab ? gd.activity.aDiscountInfo[id]?.state === 1 : null),
  },
  { types: [ShowType.rechargeGoals], lit: (row, opened) => (opened ? flagOf(row) : !gd.activity.RechargeIsOver(row.id)) },
  { types: [ShowType.trolley], lit: (_row, _opened, onTab) => (onTab ? !!gd.activity.trolleyarr.myTrolleyList?.length : null) },
  {
    types: [ShowType.rechargeTiers],
    lit: ({ group, picture = '' }, _, onTab) => (onTab ? !!gd.activity.charge3to4[group]?.[picture]?.some(flagOf) : null),
  },
  { types: [ShowType.sharedHelp], lit: () => gd.angler.allSerHelpHint },
  { types: [ShowType.cards], lit: (_row, _opened, onTab) => orGoals(gd.angler.MonthCardHint, onTab) },
  {
    activityTypes: [18, 19],
    lit() {
      const naming = gd.activity.naming.qufuGuanmingInfo;
      const { hasPower = false, isReward = false, statue = 1, rid } = naming ?? {};
      return (hasPower && !isReward) || (statue === 0 && !!rid?.equals(gd.player.uid)) || null;
    },
  },
];

export function activityDot(row: ActivityRow, onTab = true): boolean {
  const dot = DOTS.find(({ types, activityTypes }) => types?.includes(row.showType) || activityTypes?.includes(row.activityType ?? 0));
  return dot?.lit(row, !!gd.activity.isFirstOpenLim[row.id], onTab) ?? byGoals(row);
}

// When a button of the activity bar has a red dot: a question for each window that buttons lead to.

import { activityDot } from '../../../data/angler/activityDots.ts';
import { cm, gameEventCenter, gd, net } from '../../../globals.ts';
import { ClientKind, gameVars } from '../../../host/gameVars.ts';
import type { ActiveButtonRow, ActivityRow } from '../../../tables/activities.ts';
import { ShowType } from '../../../tables/names/showTypes.ts';
import { UIType } from '../../../ui/uiTypes.ts';
import { ActivityTimeUtil } from '../../../utils/ActivityTimeUtil.ts';
import { Logic } from '../../../utils/Logic.ts';
import { splitNum } from '../../../utils/packed.ts';

/** What a rule needs of a button. */
type Lit = { readonly btnMsg: ActiveButtonRow; showAnglerVisible(on: boolean): void };
type Question = (row: ActiveButtonRow, to: number, button?: Lit) => boolean | undefined;

const BOSS = 'BOSS挑战';
const TASK = 29;
const CUMULATIVE_DAY = 71;

const any = (...dots: readonly (number | boolean)[]): boolean => dots.some((dot) => dot === 1 || dot === true);

const goalVip: Question = () => {
  const { newFakeVipHint, shenbinCountHint, vipPackHint, wkNumHint } = gd.angler;
  return gd.goalVipData.checkHint() || any(newFakeVipHint, shenbinCountHint, vipPackHint, wkNumHint);
};
const privilege: Question = (_, page) => [gd.angler.operTingHint, gd.angler.operTeQuanHint][page] ?? gd.angler.operSpecHint;

/** By window. */
const RULES: Record<number, Question> = {
  [UIType.crossServer]: () => any(gd.angler.boss_kuafu, gd.angler.boss_sky, gd.angler.goldBattleFieldCan, gd.angler.boss_radis),
  [UIType.sharedServers]: () => gd.activity.zblibaoHint() || gd.angler.checkLeishenHint(false) || gd.angler.checkLeishenHeroHint(false),
  [UIType.oldTreasureHunt]: () => ActiveButtonUtil.checkXunBaoAngler(),
  [UIType.firstPurchase]: () => ActiveButtonUtil.checkFirstzhigou(),
  [UIType.timedTasks]: () => ActiveButtonUtil.checkTimelimitstage(TASK),
  [UIType.masterTrial]: () => gd.activity.checkMasterHint(),
  [UIType.social]: () => ActiveButtonUtil.checkEmailAngler(),
  [UIType.activities]: (_, group, button) => ActiveButtonUtil.checkAcitvityAngler(group, button),
  [UIType.vip]: goalVip,
  [UIType.bosses]: ({ name }) => (name === BOSS ? any(gd.angler.personalBossHint) || gd.xuanShang.checkHint() : undefined),
  [UIType.firstCharge]: () => ActiveButtonUtil.checkFirstCharge(),
  [UIType.memberHall]: privilege,
  [UIType.memberTiers]: () => gd.angler.operFerroHint,
  [UIType.hostLogin]: () => gameVars.client !== ClientKind.browser && gd.player.wdState === 0,
  [UIType.hostShare]: () => gd.player.sdState === 1,
  [UIType.adventure]: () => gd.activity.checkAdventureHint(),
  [UIType.platformHall]: privilege,
  [UIType.crossHub]: () => gd.angler.ysValleyHint && !gd.activity.isFirstOpenLim[UIType.crossHub],
  [UIType.activeness]: () => gd.lilian.checkHint(),
  [UIType.bounties]: () => gd.xuanShang.checkHint(),
  [UIType.guide]: () => gd.lilian.checkHint() || gd.lilian.checkZnHint() || any(gd.angler.retrieve),
  [UIType.sevenDayGifts]: () => any(gd.angler.sevenDayLuxury),
  [UIType.oneYuanGift]: () => gd.activity.Yuan1First,
  [UIType.mysteryReward]: () => gd.angler.mysticalcheck,
  [UIType.welfare]: () => ActiveButtonUtil.checkFulisignHint(),
  [UIType.beastEquipment]: () =>
    any(gd.angler.shenxuanhzHint, gd.angler.shenxuanhzHeroHint, gd.angler.shenxuanqhHint, gd.angler.shenxuanqhHeroHint),
};
/** Asked where the others know nothing. */
const OTHERS: Record<number, Question> = {
  [UIType.holyLand]: () => any(gd.angler.medalAngle, gd.angler.holyLandHint, gd.angler.fairylandHint),
  [UIType.oldTreasureHunt]: () => ActiveButtonUtil.checkXunBaoAngler(),
  [UIType.wardrobe]: () => any(gd.angler.fashion),
  [UIType.vip]: goalVip,
  [UIType.spiritPower]: () => any(gd.angler.lingqiHint),
};

export const ActiveButtonUtil = {
  /** Some button had something to say. */
  rightBtnsHint: false,
  checkRightBtnsHint(on = false): void {
    ActiveButtonUtil.rightBtnsHint ||= on;
  },
  /** False when no rule knows the window. */
  specialOper(row: ActiveButtonRow, button?: Lit): boolean {
    const [uiType = 0, to = 0] = splitNum(row.data, '#');
    const answer = RULES[uiType]?.(row, to, button);
    ActiveButtonUtil.checkRightBtnsHint(answer);
    if (answer !== undefined) button?.showAnglerVisible(answer);
    return answer !== undefined || (uiType === UIType.activities && !!button);
  },
  specialOper2(row: ActiveButtonRow, button?: Lit): void {
    const [uiType = 0, to = 0] = splitNum(row.data, '#');
    const answer = OTHERS[uiType]?.(row, to) ?? false;
    button?.showAnglerVisible(answer);
    ActiveButtonUtil.checkRightBtnsHint(answer);
  },
  specialOper3(row: ActiveButtonRow, button?: Lit): void {
    if (!ActiveButtonUtil.specialOper(row, button)) ActiveButtonUtil.specialOper2(row, button);
  },

  /** No answer when the group has nothing open any more: then its button goes. */
  checkAcitvityAngler(group: number, button?: Lit): boolean | undefined {
    if (button && !gd.activity.checkActivityGroupOpen(group)) {
      gameEventCenter.dispatcher(7, button.btnMsg.id);
      return undefined;
    }
    const [, , activityId] = splitNum(button?.btnMsg.data, '#');
    const lit = groupDot(group, activityId);
    button?.showAnglerVisible(lit);
    return lit;
  },
  checkTimelimitstage: (activityId: number): boolean => gd.angler.timelimit_task[activityId] === 1,
  checkFirstzhigou: (): boolean => gd.angler.first_zhigou === 1,
  checkFulisignHint(): boolean {
    const days = Object.entries(gd.fuli.qiandaoInfoDic);
    return days.some(([day, state]) => (state === 1 && !!cm.qiandao[day]) || state === 2) || ActiveButtonUtil.checkFulisigshow();
  },
  /** The next reward for so many signed days is due. */
  checkFulisigshow(): boolean {
    const next = Object.entries(cm.qiandaoLeiji).find(([id]) => !gd.fuli.getGiftList.includes(Number(id)))?.[1];
    return !!next && next.day <= gd.fuli.qiandaoDay;
  },
  checkXunBaoAngler: (): boolean => any(gd.angler.xunbao_can1, gd.angler.dragonballHit),
  checkEmailAngler: (): boolean => any(gd.angler.email_read),
  checkFirstCharge: (): boolean => gd.angler.first_charge === 1,

  /** The button that leads to an activity group, 0 for none. */
  getActiveId(group: number): number {
    const leads = Object.values(cm.activebuttons).find((row) => {
      const [uiType, to] = splitNum(row?.data, '#');
      return uiType === UIType.activities && to === group;
    });
    return leads?.id ?? 0;
  },
  /** Asks for the groups behind these buttons. */
  requestActivityDate(buttons: ReadonlyMap<number, Lit>): void {
    for (const { btnMsg } of buttons.values()) {
      const [uiType, group = 0] = splitNum(btnMsg.data, '#');
      if (uiType === UIType.activities) net.ActivityModel.ins().askGroup(group);
    }
  },
};

const FIRST_DAYS = 1;
const PAYMENTS = 5;
const LUXURY_WEEK = 21;
const HALL_OF_FAME = 94;
/** A button that leads to one activity of the group speaks for that one alone. */
function groupDot(group: number, activityId?: number): boolean {
  const { activity, angler } = gd;
  if (group === LUXURY_WEEK) return any(angler.sevenAngler);
  if (group === HALL_OF_FAME) return activity.hall.HOFHint;
  if (group === FIRST_DAYS && (any(angler.activitySingleArmHint, angler.activityArmRecycleHint) || activity.lcRechargeRewardHint()))
    return true;
  const payments = cm.activitys[CUMULATIVE_DAY];
  if (group === PAYMENTS && any(angler.day_pay) && payments && ActivityTimeUtil.checkActivityState(payments)) return true;
  for (const id of Object.keys(angler.activity_groups[group] ?? {})) {
    const row = cm.activitys[id];
    if (!row || !counts(row) || (activityId && activityId !== row.id)) continue;
    if (row.showType === ShowType.sharedHelp) return angler.allSerHelpHint;
    if (activityDot(row, false)) return true;
  }
  return false;
}
/** A bought investment counts also when it is not offered any more. */
const counts = (row: ActivityRow): boolean =>
  ActivityTimeUtil.checkActivityState(row) &&
  ((row.showType === ShowType.payInvestment && gd.activity.payTZHasBought.includes(row.id)) || Logic.checkCondition(row.conditions));

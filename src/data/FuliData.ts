// Welfare: signing in, rewards for logins, the invitation code, and what was missed and can be retrieved.
import { assign } from '../engine/assign.ts';
import { cm, gd, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Loginaward } from '../net/modules/loginaward.ts';
import type { Rewardfind } from '../net/modules/rewardfind.ts';
import type { Role } from '../net/modules/role.ts';
import type { Welfare } from '../net/modules/welfare.ts';
import { tellNews } from '../ui/news.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DateUtil } from '../utils/DateUtil.ts';
import { GoalVipRadio } from './angler/welfare.ts';
import { DataBase } from './DataBase.ts';

export type Missed = Payload<typeof Rewardfind, 109003>;
/** Of signing in. */
export const Day = { open: 1, missed: 2, signed: 3 } as const;

const MINUTE = 60;
const HOUR = 60 * MINUTE;

export class FuliData extends DataBase<'fuli'> {
  /** Pages of the welfare window: signing in, announcements, two contacts of super members. */
  static readonly TYPE_QD = 1;
  static readonly TYPE_GG = 2;
  static readonly TYPE_CJ = 3;
  static readonly TYPE_XCJ = 4;

  /** Days signed in all, and whether today is. */
  qiandaoDay = 0;
  curIsQianDao = false;
  /** The cumulative rewards that were drawn. */
  getGiftList: readonly number[] = [];
  /** One of `Day`, by day. */
  qiandaoInfoDic: Record<number, number> = {};
  /** Days on which the player came, the rewards that were claimed for them, and the same by row of `cm.denglu`. */
  loginDay = 0;
  rewardList: readonly number[] = [];
  rewardListDic: Record<number, boolean> = {};
  /** Seconds online today, and the gifts that were drawn for them. */
  onlineTime = 0;
  onlineGifts: readonly number[] = [];
  /** The player's own, and whether new roles need one. */
  inviteCode = '';
  needInviteCode = false;
  fuliRetrieveData: Missed[] = [];
  /** What was earned offline and waits to be claimed. */
  offline: Payload<typeof Role, 8039> = { seconds: 0, rewards: [], kills: [] };

  setAllQiandaoInfo({ signDaysForever, todayHasSign, drawDaysList, signBeanList }: Payload<typeof Welfare, 27001>): void {
    let change = signDaysForever === this.qiandaoDay ? 0 : 1;
    if (drawDaysList.length !== this.getGiftList.length) change = 2;
    this.qiandaoDay = signDaysForever;
    this.curIsQianDao = todayHasSign;
    this.getGiftList = drawDaysList;
    this.setQiandaoInfo(signBeanList);
    this.sendNotif('signInCalendar', { change });
  }
  private setQiandaoInfo(days: Payload<typeof Welfare, 27001>['signBeanList']): void {
    this.qiandaoInfoDic = Object.fromEntries(days.flatMap((one) => (one ? [[one.day, one.state]] : [])));
  }
  /** The first day that can be signed, 0 for none. */
  get signable(): number {
    const days = Object.entries(this.qiandaoInfoDic);
    return Number(days.find(([day, state]) => (state === Day.open && !!cm.qiandao[day]) || state === Day.missed)?.[0] ?? 0);
  }
  /** The cumulative reward of a tab, 1 to 5, can be drawn. */
  checkCurLeiji(tab: number): boolean {
    const row = cm.qiandaoLeiji[tab];
    return !!row && row.day <= this.qiandaoDay && !this.getGiftList.includes(tab);
  }
  checkLeiji(): boolean {
    return Object.keys(cm.qiandaoLeiji).some((tab) => this.checkCurLeiji(Number(tab)));
  }

  setLoginInfo({ loginDay, rewardList }: Payload<typeof Loginaward, 2002>): void {
    assign(this as FuliData, { loginDay, rewardList });
    const ids = Object.keys(cm.denglu).map(Number);
    this.rewardListDic = Object.fromEntries(ids.map((id) => [id, rewardList.includes(id)]));
    this.sendNotif('loginReward', ids.findLast((id) => this.rewardListDic[id]) ?? 0);
  }
  changeOnlineInf({ onlineTime, drawList }: Payload<typeof Welfare, 27006>): void {
    assign(this as FuliData, { onlineTime, onlineGifts: drawList });
  }

  changeInviteCode(code: string): void {
    this.inviteCode = code;
    this.sendNotif('ownCode', code);
    uim.show(UIType.invitationCode);
  }
  changeNeedInviteCode(needed: boolean): void {
    this.needInviteCode = needed;
  }

  setOffline(gains: Payload<typeof Role, 8039>): void {
    if (gains.rewards.length && !this.offline.rewards.length) {
      const unit = gains.seconds < HOUR ? MINUTE : HOUR;
      const away = DateUtil.getLeftTimeStr6(gains.seconds - (gains.seconds % unit));
      tellNews({ picture: 'btn_vip', title: '离线收益', text: `${away}的收获在等你`, opens: UIType.vip, args: [GoalVipRadio.gj] });
    }
    this.offline = gains;
    gd.angler.checkUnderLine();
    this.sendNotif('offlineEarnings');
  }
  initFindData(all: Payload<typeof Rewardfind, 109001>): void {
    this.fuliRetrieveData = all.filter((one) => !!one);
    this.sendNotif('rewardsMissed');
  }
  changeFindData(changed: Missed): void {
    const at = this.fuliRetrieveData.findIndex(({ index }) => index === changed.index);
    if (at >= 0) this.fuliRetrieveData.splice(at, 1, ...(changed.leftFindCount > 0 ? [changed] : []));
    this.sendNotif('rewardRetrieved', changed);
  }
}

// Welfare: signing in.
import { cm } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Welfare } from '../net/modules/welfare.ts';
import { DataBase } from './DataBase.ts';

export class FuliData extends DataBase<'fuli'> {
  /** Days signed in all, and whether today is. */
  qiandaoDay = 0;
  curIsQianDao = false;
  /** The cumulative rewards that were drawn. */
  getGiftList: readonly number[] = [];
  /** 1 can be signed, 2 can be made up for, 3 is signed; by day. */
  qiandaoInfoDic: Record<number, number> = {};

  setAllQiandaoInfo({ signDaysForever, todayHasSign, drawDaysList, signBeanList }: Payload<typeof Welfare, 27001>): void {
    let change = signDaysForever === this.qiandaoDay ? 0 : 1;
    if (drawDaysList.length !== this.getGiftList.length) change = 2;
    this.qiandaoDay = signDaysForever;
    this.curIsQianDao = todayHasSign;
    this.getGiftList = drawDaysList;
    this.setQiandaoInfo(signBeanList);
    this.sendNotif(211, { change });
  }
  private setQiandaoInfo(days: Payload<typeof Welfare, 27001>['signBeanList']): void {
    this.qiandaoInfoDic = Object.fromEntries(days.flatMap((one) => (one ? [[one.day, one.state]] : [])));
  }
  /** The cumulative reward of a tab, 1 to 5, can be drawn. */
  checkCurLeiji(tab: number): boolean {
    const row = cm.qiandaoLeiji[tab];
    return !!row && row.day <= this.qiandaoDay && !this.getGiftList.includes(tab);
  }
  checkLeiji(): boolean {
    return Object.keys(cm.qiandaoLeiji).some((tab) => this.checkCurLeiji(Number(tab)));
  }
}

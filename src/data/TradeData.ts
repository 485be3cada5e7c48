import { gd, uim } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Bag } from '../net/modules/bag.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DataBase } from './DataBase.ts';
import { present } from './present.ts';

/** The trade with another player. What both offer stands with the bag. */
export class TradeData extends DataBase<'trade'> {
  /** Absent while there is none. */
  deal?: Payload<typeof Bag, 10019> | undefined;
  /** Who asks for one, the first is answered first. */
  private requests: { uid: Long; name: string }[] = [];

  setRequests(people: Payload<typeof Bag, 10009>): void {
    this.requests = present(people);
    this.sendNotif('tradeRequests');
    const [first] = this.requests;
    if (first) uim.show(UIType.tradeInvitation, new UIData(first));
  }
  waits(uid: Long): boolean {
    return this.requests.some((one) => one.uid.equals(uid));
  }

  setDeal(deal: TradeData['deal']): void {
    this.deal = deal;
    if (!deal) {
      gd.bag.tradeItem = {};
      gd.bag.myTradeItemByLid = {};
      // What was offered lies there again.
      gd.bag.sendNotif('bag');
    }
    this.sendNotif('trade');
  }
}

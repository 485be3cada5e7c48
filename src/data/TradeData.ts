import { gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Bag } from '../net/modules/bag.ts';
import { DataBase } from './DataBase.ts';

/** The trade with another player. What both offer stands with the bag. */
export class TradeData extends DataBase<'trade'> {
  /** Absent while there is none. */
  deal?: Payload<typeof Bag, 10019> | undefined;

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

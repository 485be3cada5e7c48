// Data of shops, trade and the bag lock.
import { gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Bag } from '../net/modules/bag.ts';
import { DataBase } from './DataBase.ts';

/** The lock of the bag. */
export class SecondaryCodeData extends DataBase<'secondaryCode'> {
  /** 1 when the player has set a code. */
  isSet = 0;
  /** 1 while the lock is on. */
  state = 0;
  setLock({ isSet, state }: { isSet: number; state: number }): void {
    Object.assign(this, { isSet, state });
    this.sendNotif(1020);
  }
}
export class StallData extends DataBase<'stall'> {
  /** What runs for how long, as one buff each. */
  stallTime: Record<number, number> = {};
}
/** The trade with another player. What both offer stands with the bag. */
export class TradeData extends DataBase<'trade'> {
  /** Absent while there is none. */
  deal?: Payload<typeof Bag, 10019> | undefined;

  setDeal(deal: TradeData['deal']): void {
    this.deal = deal;
    if (!deal) {
      gd.bag.tradeItem = {};
      gd.bag.myTradeItemByLid = {};
    }
    this.sendNotif(1020);
  }
}

// Data of shops, trade and the bag lock.
import { DataBase } from './DataBase.ts';

export class PaimaiData extends DataBase<'paimai'> {}
/** The lock of the bag. */
export class SecondaryCodeData extends DataBase<'secondaryCode'> {
  /** 1 when the player has set a code. */
  isSet = 0;
  /** 1 while the lock is on. */
  state = 0;
}
export class StallData extends DataBase<'stall'> {
  /** What runs for how long, as one buff each. */
  stallTime: Record<number, number> = {};
}
export class TradeData extends DataBase<'trade'> {}

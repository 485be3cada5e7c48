// Data of shops, trade and the bag lock.
import { DataBase } from './DataBase.ts';

export class PaimaiData extends DataBase<'paimai'> {}
export class SecondaryCodeData extends DataBase<'secondaryCode'> {}
export class StallData extends DataBase<'stall'> {}
export class StoreData extends DataBase<'store'> {}
export class TradeData extends DataBase<'trade'> {}

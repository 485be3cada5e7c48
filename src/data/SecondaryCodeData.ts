import { assign } from '../engine/assign.ts';
import { DataBase } from './DataBase.ts';

/** The lock of the bag. */
export class SecondaryCodeData extends DataBase<'secondaryCode'> {
  /** 1 when the player has set a code. */
  isSet = 0;
  /** 1 while the lock is on. */
  state = 0;
  setLock({ isSet, state }: { isSet: number; state: number }): void {
    assign(this as SecondaryCodeData, { isSet, state });
    this.sendNotif('bagLock');
  }
}

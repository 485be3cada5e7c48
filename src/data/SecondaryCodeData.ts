import { assign } from '../engine/assign.ts';
import { gd } from '../globals.ts';
import { DataBase } from './DataBase.ts';

/** The lock of the bag. */
export class SecondaryCodeData extends DataBase<'secondaryCode'> {
  /** 1 when the player has set a code. */
  isSet = 0;
  /** 1 while the lock is on. */
  state = 0;
  setLock({ isSet, state }: { isSet: number; state: number }): void {
    const stands = isSet === this.isSet && state === this.state;
    assign(this as SecondaryCodeData, { isSet, state });
    // Told again after a lost connection, it takes nothing from whoever types the code.
    if (!stands || !gd.serv.reconnecting) this.sendNotif('bagLock');
  }
}

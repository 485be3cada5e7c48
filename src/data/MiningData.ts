// The mine: its spots, what is left for today, and what was bought.
import { gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Mining } from '../net/modules/mining.ts';
import { DataBase } from './DataBase.ts';

export class MiningData extends DataBase<'mining'> {
  miningdata?: Payload<typeof Mining, 207002>;
  allbuydata?: Payload<typeof Mining, 207005>;
  /** Buying a refresh or a dig asks first. */
  miningShowAlert = true;
  miningShowAlert1 = true;

  setMiningInfo(mine: Payload<typeof Mining, 207002>): void {
    this.miningdata = mine;
    gd.angler.checkWkHint();
    this.sendNotif('mine');
  }
  setBuyInfo(bought: Payload<typeof Mining, 207005>): void {
    this.allbuydata = bought;
  }
}

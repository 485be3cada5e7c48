import { DataBase } from './DataBase.ts';

export class ExpMedalData extends DataBase<'expMedal'> {
  /** How many items of experience still fit into the medal. */
  getNumToFull(): number {
    return 0;
  }
}

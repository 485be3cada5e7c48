import { DataBase } from './DataBase.ts';

export class AegisData extends DataBase<'aegis'> {
  setAegisResult(result: boolean): void {
    this.sendNotif('shieldMade', result);
  }
  setAegisSuccesstNum(count: number): void {
    this.sendNotif('shieldSuccesses', count);
  }
}

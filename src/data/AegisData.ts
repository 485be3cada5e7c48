import { DataBase } from './DataBase.ts';

export class AegisData extends DataBase<'aegis'> {
  setAegisResult(result: boolean): void {
    this.sendNotif(916, result);
  }
  setAegisSuccesstNum(count: number): void {
    this.sendNotif(912, count);
  }
}

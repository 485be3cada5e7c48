import { DataBase } from './DataBase.ts';

export class SprintData extends DataBase<'sprint'> {
  /** No race for levels runs. */
  checkOver(): boolean {
    return true;
  }
}

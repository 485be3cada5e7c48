import { DataBase } from './DataBase.ts';

/** The race for levels: nothing fills this. */
export class SprintData extends DataBase<'sprint'> {
  /** No race for levels runs. */
  checkOver(): boolean {
    return true;
  }
}

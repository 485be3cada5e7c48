import { page } from '../host/page.ts';
import { DataBase } from './DataBase.ts';

export class OperData extends DataBase<'operData'> {
  /** The level of the platform's own membership. */
  operLv = 0;
  /** The buff of the platform's privileges, 0 for none. */
  operBuffId = 0;

  /** The page runs in the platform's own box client, which shows buttons of its own. */
  checkIsHeZi(): boolean {
    return !!page.inBox;
  }
}

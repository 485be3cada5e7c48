// Server clock, calendar and state of the login.
import { DataBase } from './DataBase.ts';

export class ServerData extends DataBase<'serv'> {
  /** The server's clock minus ours, in milliseconds. */
  servertime = 0;
  /** Days since the server opened and since the role was created; the first day is 1. */
  openDay = 0;
  createDay = 0;
  /** Starts of the opening day, of the merge day and of today, in server milliseconds. */
  openTime = 0;
  hefuTime = 0;
  curZeroTime = 0;
  /** 1 Monday to 7 Sunday. */
  curWeekDay = 0;
  /** All that the server sends at a login has arrived. */
  enterComp = false;
  reconnecting = false;

  stopHeartBeats(): void {}
}

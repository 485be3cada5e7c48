// Server clock, calendar and state of the login.
import { clock, net, netManager } from '../globals.ts';
import { Long } from '../net/Long.ts';
import { DataBase } from './DataBase.ts';

/** How often the client asks whether the server is still there. */
const BEAT = 10_000;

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

  /** The way of the last heartbeat to the server and back, in milliseconds. */
  latency = 0;
  private beat = 0;
  private askedAt: number | undefined;
  private missed = 0;

  startHeartBeats(): void {
    this.stopHeartBeats();
    this.ask();
    // The first beat after a long sleep comes before the answer that has waited meanwhile, so one may be missed.
    this.beat = clock.every(BEAT, () => {
      if (this.askedAt === undefined) this.ask();
      else if (++this.missed > 1) netManager.giveUp();
    });
  }
  stopHeartBeats(): void {
    clock.clear(this.beat);
    this.askedAt = undefined;
  }
  private ask(): void {
    this.askedAt = clock.now;
    this.missed = 0;
    net.UserModel.ins().beat(Long.from(Math.round(clock.now)));
  }
  /** Sends 668. */
  answered(serverNow: number): void {
    this.servertime = serverNow - clock.now;
    if (this.askedAt !== undefined) this.latency = Math.round(clock.now - this.askedAt);
    this.askedAt = undefined;
    this.sendNotif('latency');
  }
}

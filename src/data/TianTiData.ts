// The ladder: the player's standing, the opponent who was drawn, and who leads.
import { clock, net } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Tianti } from '../net/modules/tianti.ts';
import { DataBase } from './DataBase.ts';

const MINUTE = 60;

export class TianTiData extends DataBase<'tianti'> {
  /** The animation that looks for an opponent runs: no window opens or closes. */
  tweening = false;
  tiantiInfo?: Payload<typeof Tianti, 77002>;
  NBPlayerInfo?: Payload<typeof Tianti, 77008>;
  matchInfo?: Payload<typeof Tianti, 77004>;
  /** Seconds until a fight comes back, counted by the minute. */
  time = 0;
  timeId = 0;
  /** When that is, on our clock. */
  private back = 0;
  /** The same to the second, 0 when none is missing. */
  get untilNext(): number {
    return this.timeId ? Math.max(0, Math.ceil((this.back - clock.now) / 1000)) : 0;
  }

  setTiantiInfo(info: Payload<typeof Tianti, 77002>): void {
    this.tiantiInfo = info;
    if (info.recoverCountDown > 0) {
      this.time = info.recoverCountDown;
      this.back = clock.now + info.recoverCountDown * 1000;
      this.timeId ||= clock.every(MINUTE * 1000, () => this.toUpdateTime());
    } else this.stop();
    this.sendNotif('ladderFights');
  }
  private toUpdateTime(): void {
    if (this.time >= 0) {
      this.time -= MINUTE;
      return;
    }
    this.stop();
    net.TiantiModel.ins().ask();
  }
  private stop(): void {
    clock.clear(this.timeId);
    this.timeId = 0;
  }
  /** A fight was bought. */
  updataTimes(): void {
    if (this.tiantiInfo) {
      this.tiantiInfo.hasBuyCount++;
      this.tiantiInfo.leftCount++;
    }
    this.sendNotif('ladderFights');
  }
  setRweardInfo(leaders: Payload<typeof Tianti, 77008>): void {
    this.NBPlayerInfo = leaders;
    this.sendNotif('ladderLeaders');
  }
  setEnemyInfo(match: Payload<typeof Tianti, 77004>): void {
    if (!match) return;
    this.matchInfo = match;
    this.sendNotif('ladderOpponent');
  }
}

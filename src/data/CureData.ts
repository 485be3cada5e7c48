import { DataBase } from './DataBase.ts';

export class CureData extends DataBase<'cure'> {
  /** Healing is offered at once; its price goes by how often it was used. */
  quickcurebol = false;
  curetimes = 0;
  /** When the next free cure is to be had, in server seconds. */
  freeAt = 0;

  setCure({ freeAt, times, quick }: { freeAt: number; times: number; quick: boolean }): void {
    this.freeAt = freeAt;
    this.curetimes = times;
    this.quickcurebol = quick;
    this.sendNotif('nextCure');
    this.sendNotif('curesLeft');
  }
}

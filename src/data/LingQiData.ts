// Spirit weapons by number: 0 asleep, 1 next to wake, 2 awake.
import { gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Lingqi } from '../net/modules/lingqi.ts';
import { DataBase } from './DataBase.ts';

export class LingQiData extends DataBase<'lingqi'> {
  lqInfo: Record<number, { id: number; state: number }> = {};

  setInfo(list: Payload<typeof Lingqi, 230002>): void {
    this.keep(list);
    this.sendNotif('spirits');
  }
  activated({ list }: Payload<typeof Lingqi, 230003>): void {
    this.keep(list);
    this.sendNotif('spiritActive');
  }
  private keep(list: Payload<typeof Lingqi, 230002>): void {
    this.lqInfo = Object.fromEntries(list.flatMap((one) => (one ? [[one.id, one]] : [])));
    gd.angler.checkLingQiHint();
  }
}

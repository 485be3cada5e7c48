// Devouring: what is put in, and how far it has brought the player.
import { gd, ncm, net, uim } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Devour } from '../net/modules/devour.ts';
import { UIData } from '../ui/UIData.ts';
import { UIType } from '../ui/uiTypes.ts';
import { DataBase } from './DataBase.ts';
import type { GridData } from './items/GridData.ts';
import { askToLose, chosenOf } from './items/improved.ts';

export class DevourData extends DataBase<'devourdata'> {
  static readonly PLACES = 36;
  /** What is put in to be devoured, by item id. */
  EatDevlist: Record<number, { itemId: number; count: number }> = {};
  /** 0 before it is activated. */
  Devourlv = 0;

  /** No new kind fits in. */
  get CheckNumMax(): boolean {
    return Object.keys(this.EatDevlist).length >= DevourData.PLACES;
  }
  /** A count of 0 takes it out again. */
  PutDevItem({ itemId = 0, count = 0 }: Pick<GridData, 'itemId' | 'count'>): void {
    if (!(itemId in this.EatDevlist) && this.CheckNumMax) {
      ncm.err('吞噬列表已满');
      return;
    }
    if (count) this.EatDevlist[itemId] = { itemId, count };
    else delete this.EatDevlist[itemId];
    this.sendNotif('devourList');
  }
  /** What has left the bag since can't be devoured any more. */
  lowerToBag(): void {
    const stacks = Object.values(gd.bag.bagDic).filter(({ lid }) => !gd.insure.isInsureEquip(lid));
    for (const { itemId, count } of Object.values(this.EatDevlist)) {
      const left = stacks.reduce((sum, one) => sum + (one.itemId === itemId ? one.count : 0), 0);
      if (left < count) this.PutDevItem({ itemId, count: left });
    }
  }
  SendEat(): void {
    const list = Object.values(this.EatDevlist);
    const pieces = list.flatMap(({ itemId, count }) => chosenOf(itemId, count));
    if (list.length) askToLose(pieces, '吞噬', () => net.DevourModel.ins().devour(list));
    else ncm.err('请放入被吞噬的道具');
  }
  InitDevourData(message: Payload<typeof Devour, 193002> | undefined): void {
    if (!message) return;
    uim.show(
      UIType.devourResult,
      new UIData(Object.fromEntries(message.itemList.flatMap((one) => (one ? [[one.itemId, one.count]] : [])))),
    );
    this.ClearDevour();
    this.sendNotif('devourList');
  }
  InitDevourLevel({ level }: Payload<typeof Devour, 193005>): void {
    this.Devourlv = level;
    this.sendNotif('devourList');
  }
  ClearDevour(): void {
    this.EatDevlist = {};
  }
}

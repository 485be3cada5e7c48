// What lies beside the bag: inscriptions, the warehouse, the offers of a trade.
import { assign } from '../../engine/assign.ts';
import { cm, gd } from '../../globals.ts';
import type { Read } from '../../net/fields.ts';
import type { Payload } from '../../net/module.ts';
import type { Bag, inscription } from '../../net/modules/bag.ts';
import { ItemCol } from '../../tables/items.ts';
import { INSCRIPTION, SHARD } from '../MingWenData.ts';
import { BagCounts } from './BagCounts.ts';
import { showChanges } from './changes.ts';
import type { ItemRecord } from './records.ts';

type Inscription = Read<typeof inscription>;

export abstract class BagStores extends BagCounts {
  MingWenDic: Record<string, Inscription> = {};
  MingwenList: Inscription[] = [];

  storageList: ItemRecord[] = [];
  storageGridCount = 0;
  /** Offers of a trade by the decimal text of the party, and the own ones by instance. */
  tradeItem: Record<string, Payload<typeof Bag, 10030>> = {};
  myTradeItemByLid: Record<string, ItemRecord> = {};

  setMingweninfo(message: Payload<typeof Bag, 10011>): void {
    this.MingWenDic = {};
    this.MingwenList = [];
    this.addInscriptions(message.mingWenList);
    this.sendNotif('inscriptionBag', true);
  }
  changeMingweninfo(message: Payload<typeof Bag, 10010>): void {
    const known = new Set(Object.keys(this.MingWenDic));
    this.addInscriptions(message.mingWenList);
    const won = new Map<number, number>();
    for (const { lid, mingWenId } of this.MingwenList) if (!known.has(lid.toString())) won.set(mingWenId, (won.get(mingWenId) ?? 0) + 1);
    showChanges([...won]);
    for (const lid of message.removedIdList) delete this.MingWenDic[lid.toString()];
    this.MingwenList = this.MingwenList.filter(({ lid }) => lid.toString() in this.MingWenDic);
    this.sendNotif('inscriptionBag', true);
  }
  private addInscriptions(list: readonly (Inscription | undefined)[]): void {
    for (const one of list) {
      // Shards lie among them until they are recycled.
      if (!one || (cm.item[one.mingWenId]?.[ItemCol.useType] !== INSCRIPTION && one.mingWenId !== SHARD)) continue;
      const known = this.MingWenDic[one.lid.toString()];
      if (known) assign(known, one);
      else this.MingwenList.push(one);
      this.MingWenDic[one.lid.toString()] ??= one;
    }
  }

  storageInfo(message: Payload<typeof Bag, 10022>): void {
    this.storageGridCount = message.maxGridCount;
    this.storageList = message.itemList.filter((item) => !!item);
    this.sendNotif('bag');
  }
  updateStorage(message: Payload<typeof Bag, 10023>): void {
    const changed = message.itemList.filter((item) => !!item);
    const gone = new Set([...changed.map(({ lid }) => lid), ...message.removedIdList].map(String));
    this.storageList = [...this.storageList.filter(({ lid }) => !gone.has(lid.toString())), ...changed];
    this.sendNotif('bag');
  }
  updateStorageGridCount(message: Payload<typeof Bag, 10027>): void {
    this.storageGridCount = message.maxGridCount;
    this.sendNotif('bag');
  }

  tradeItemChange(message: Payload<typeof Bag, 10030>): void {
    this.tradeItem[message.uid.toString()] = message;
    if (message.uid.equals(gd.player.uid))
      this.myTradeItemByLid = Object.fromEntries(message.itemList.flatMap((item) => (item ? [[item.lid.toString(), item]] : [])));
    this.sendNotif('bag');
  }
}

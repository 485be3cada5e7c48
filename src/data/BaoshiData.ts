// Gems in the artifacts of player and hero: a socket is unlocked first, then it takes one.
import { assign } from '../engine/assign.ts';
import { cm, gd, ncm } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Jewelryinlay } from '../net/modules/jewelryinlay.ts';
import { ItemCol } from '../tables/items.ts';
import { byRole } from '../utils/byRole.ts';
import { CommonUtils } from '../utils/CommonUtils.ts';
import { DataBase } from './DataBase.ts';

export type Gem = { equipIndex: number; index: number; jewelryId: number };
type Gems = { [slot: number]: Gem[] };
type BySocket = { [slot: number]: { [socket: number]: Gem } };
type Sockets = { [slot: number]: number[] };

/** Attack, defence, ward, critical damage and chaos: column 8 of gems. */
export const GEM_KINDS = [20, 21, 22, 23, 24] as const;
const kindOf = (id: number) => cm.item[id]?.[ItemCol.subKind] ?? 0;
const levelOf = (id: number) => cm.item[id]?.[ItemCol.rank] ?? 0;
const bySocket = (gems: readonly Gem[]) => Object.fromEntries(gems.map((gem) => [gem.index, gem]));
function bySlot<T extends { equipIndex: number }, V>(list: readonly (T | undefined)[], value: (one: T) => V): { [slot: number]: V[] } {
  const all: { [slot: number]: V[] } = {};
  for (const one of list) if (one) all[one.equipIndex] = [...(all[one.equipIndex] ?? []), value(one)];
  return all;
}

export class BaoshiData extends DataBase<'baoshi'> {
  wearedData: Gems = {};
  weardheroData: Gems = {};
  wearedObj: BySocket = {};
  weardheroObj: BySocket = {};
  /** Unlocked sockets. */
  openIngData: Sockets = {};
  openheroIngData: Sockets = {};

  gemsOf(role: number): Gems {
    return byRole(role, this.wearedData, this.weardheroData);
  }
  openOf(role: number): Sockets {
    return byRole(role, this.openIngData, this.openheroIngData);
  }
  initWearData(list: readonly (Gem | undefined)[], role: number): void {
    const gems = bySlot(list, (gem) => gem);
    const sockets = Object.fromEntries(Object.entries(gems).map(([slot, own]) => [slot, bySocket(own)]));
    if (role === 1) assign(this as BaoshiData, { wearedData: gems, wearedObj: sockets });
    else assign(this as BaoshiData, { weardheroData: gems, weardheroObj: sockets });
    this.sendNotif('gems');
  }
  changeWearData({ roleType, equipIndex, jewelryBeans }: Payload<typeof Jewelryinlay, 112003>): void {
    const gems = jewelryBeans.filter((gem) => gem !== undefined);
    this.gemsOf(roleType)[equipIndex] = gems;
    byRole(roleType, this.wearedObj, this.weardheroObj)[equipIndex] = bySocket(gems);
    this.sendNotif('gems');
  }
  initOpenIngData(list: Payload<typeof Jewelryinlay, 112007>['grooveBeans'], role: number): void {
    this[role === 1 ? 'openIngData' : 'openheroIngData'] = bySlot(list, (one) => one.grooveIndex);
  }
  changOpenIngData({ roleType, equipIndex, grooveBeans }: Payload<typeof Jewelryinlay, 112006>): void {
    this.openOf(roleType)[equipIndex] = grooveBeans.flatMap((one) => (one ? [one.grooveIndex] : []));
    ncm.show('解锁成功');
    this.sendNotif('sockets');
  }

  private all(role: number): number[] {
    return Object.values(this.gemsOf(role)).flatMap((gems) => gems.map((gem) => gem.jewelryId));
  }
  getAllLv(role = 1): number {
    return this.all(role).reduce((sum, id) => sum + levelOf(id), 0);
  }
  getAllAttr(role = 1): string {
    const { career } = byRole(role, gd.player, gd.hero);
    return CommonUtils.getNewAttr(this.all(role).map((id) => CommonUtils.getAttributeBycareer(cm.item[id]?.[ItemCol.attributes], career)));
  }
  /** Whether an unlocked socket is empty. */
  checkIskong(role = 1): boolean {
    const gems = byRole(role, this.wearedObj, this.weardheroObj);
    return Object.entries(this.openOf(role)).some(([slot, open]) => open.some((socket) => !gems[Number(slot)]?.[socket]));
  }
  /** The positions whose gems can be improved from the bag, and the best level that it has of each kind, -1 for none. */
  getHintSubtype(role = 1): [slots: number[], best: { [kind: number]: number }] {
    const best: { [kind: number]: number } = Object.fromEntries(GEM_KINDS.map((kind) => [kind, -1]));
    for (const { itemId } of gd.bag.itemList) {
      const kind = kindOf(itemId);
      if (kind in best) best[kind] = Math.max(best[kind] ?? -1, levelOf(itemId));
    }
    const gems = byRole(role, this.wearedObj, this.weardheroObj);
    const improves = ([slot, open]: [string, number[]]): boolean => {
      const own = open.map((socket) => gems[Number(slot)]?.[socket]?.jewelryId);
      if (own.some((id) => id && levelOf(id) < (best[kindOf(id)] ?? -1))) return true;
      const kinds = new Set(own.map((id) => kindOf(id ?? 0)));
      return own.includes(undefined) && GEM_KINDS.some((kind) => (best[kind] ?? -1) > -1 && !kinds.has(kind));
    };
    return [
      Object.entries(this.openOf(role))
        .filter(improves)
        .map(([slot]) => Number(slot)),
      best,
    ];
  }
  checkPosHint(slot: number, role = 1): boolean {
    return this.getHintSubtype(role)[0].includes(slot);
  }
}

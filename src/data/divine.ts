// The divine treasure, and divine weapons that are put together from fragments.
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Shenbao } from '../net/modules/shenbao.ts';
import type { Shenbing } from '../net/modules/shenbing.ts';
import { ItemCol } from '../tables/items.ts';
import { byRole } from '../utils/byRole.ts';
import { DataBase } from './DataBase.ts';
import { ShenbingGridData } from './items/GridData.ts';
import type { ItemRecord } from './items/records.ts';

export class ShenbaoData extends DataBase<'shenbao'> {
  level = 0;
  heroLevel = 0;

  setInfo({ roleType, level }: Payload<typeof Shenbao, 200002>): void {
    // The server repeats itself now and then.
    if (level === this.levelOf(roleType)) return;
    if (roleType === 1) this.level = level;
    else this.heroLevel = level;
    this.sendNotif('divineTreasureLevel');
  }
  levelOf(role: number): number {
    return byRole(role, this.level, this.heroLevel);
  }
}

type Fragment = NonNullable<Payload<typeof Shenbing, 222003>['fragmentInfo']>;
class SBData {
  isUse = false;
  power = 0;
  /** Fragments by their place. */
  zbDic: { [index: number]: ShenbingGridData } = {};
}
export class ShenbingData extends DataBase<'shenbing'> {
  allSBInfo: { [weapon: number]: SBData } = {};
  powerHistory = 0;

  private weapon(index: number): SBData {
    this.allSBInfo[index] ??= new SBData();
    return this.allSBInfo[index];
  }
  private fill(weapon: number, { index, itemId, equipId: lid, fromBean }: Fragment): void {
    const { zbDic } = this.weapon(weapon);
    if (itemId) zbDic[index] = assign(new ShenbingGridData(), { config: cm.item[itemId], index, sbid: weapon, itemId, lid, fromBean });
    else delete zbDic[index];
  }
  setInfo({ shenBingList, powerHistory }: Payload<typeof Shenbing, 222001>): void {
    this.allSBInfo = {};
    this.powerHistory = powerHistory;
    for (const one of shenBingList) {
      if (!one?.fragmentList.length) continue;
      assign(this.weapon(one.index), { isUse: one.isUse, power: one.power });
      for (const fragment of one.fragmentList) if (fragment) this.fill(one.index, fragment);
    }
  }
  changeZhan(change: Payload<typeof Shenbing, 222002>): void {
    assign(this.weapon(change.index), { isUse: change.isUse, power: change.powerCurrent });
    this.powerHistory = change.powerHistory;
    this.sendNotif('weaponFragment', change);
  }
  changeFragmen({ index, power, fragmentInfo }: Payload<typeof Shenbing, 222003>): void {
    this.weapon(index).power = power;
    if (fragmentInfo) this.fill(index, fragmentInfo);
    this.sendNotif('weaponFragments');
  }
  getDataFromBag(subKind: number): ItemRecord[] {
    return Object.values(gd.bag.bagDic).flatMap((item) => (item && cm.item[item.itemId]?.[ItemCol.subKind] === subKind ? [item] : []));
  }
}

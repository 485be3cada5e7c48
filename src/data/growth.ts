// Data of the growth lines of player and hero.
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { SoulPet } from '../net/modules/soulPet.ts';
import { ItemCol } from '../tables/items.ts';
import { byRole } from '../utils/byRole.ts';
import { canRise } from './angler/Rule.ts';
import { DataBase } from './DataBase.ts';

export class AegisData extends DataBase<'aegis'> {
  setAegisResult(result: boolean): void {
    this.sendNotif(916, result);
  }
  setAegisSuccesstNum(count: number): void {
    this.sendNotif(912, count);
  }
}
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
    this.sendNotif(777);
    this.sendNotif(778);
  }
}
export class ExpMedalData extends DataBase<'expMedal'> {
  /** How many items of experience still fit into the medal. */
  getNumToFull(): number {
    return 0;
  }
}
export class MaterialPartData extends DataBase<'material'> {}
export class MedalData extends DataBase<'medal'> {}
export class SoulPetData extends DataBase<'soulPet'> {
  /** Levels by form; a form without one sleeps. */
  huaXingData: Record<number, number> = {};
  /** The form that the player has taken on, 0 for none. */
  curType = 0;

  setInfo({ huaXingList, curType }: Payload<typeof SoulPet, 229001>): void {
    this.huaXingData = Object.fromEntries(huaXingList.flatMap((form) => (form ? [[form.type, form.level]] : [])));
    this.curType = curType;
    gd.angler.checkSoulPetHint();
    this.sendNotif(1101);
  }
  updateInfo({ type, level }: Payload<typeof SoulPet, 229003>): void {
    this.huaXingData[type] = level;
    gd.angler.checkSoulPetHint();
    this.sendNotif(1102, { type, level });
  }
  changeForm(type: number): void {
    this.curType = type;
    this.sendNotif(1101);
  }
  /** Whether a form can be woken or raised now. */
  checkHintByType(type: number): boolean {
    const row = Object.values(cm.huaxing).find((one) => one?.type === type);
    return !!row && (this.huaXingData[type] ?? 0) < row.maxuse && canRise(row);
  }
}
export class SpiritPetData extends DataBase<'spiritPet'> {
  spiritPet?: { servantId: number };
}
export class SprintData extends DataBase<'sprint'> {
  /** No race for levels runs. */
  checkOver(): boolean {
    return true;
  }
}
/** The special fire stays in its slot and only grows. */
export const FIRE_SLOT = 511;
export class YihuoData extends DataBase<'yihuo'> {
  /** How far the role's special fire has grown, 0 without one. */
  getYiHuorank(role = 1): number {
    return byRole(role, gd.player, gd.hero).equipInfo[FIRE_SLOT]?.config?.[ItemCol.rank] ?? 0;
  }
}

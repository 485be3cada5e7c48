import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { SoulPet } from '../net/modules/soulPet.ts';
import { canRise } from './angler/Rule.ts';
import { DataBase } from './DataBase.ts';

export class SoulPetData extends DataBase<'soulPet'> {
  /** Levels by form; a form without one sleeps. */
  huaXingData: Record<number, number> = {};
  /** The form that the player has taken on, 0 for none. */
  curType = 0;

  setInfo({ huaXingList, curType }: Payload<typeof SoulPet, 229001>): void {
    this.huaXingData = Object.fromEntries(huaXingList.flatMap((form) => (form ? [[form.type, form.level]] : [])));
    this.curType = curType;
    gd.angler.checkSoulPetHint();
    this.sendNotif('soulPets');
  }
  updateInfo({ type, level }: Payload<typeof SoulPet, 229003>): void {
    this.huaXingData[type] = level;
    gd.angler.checkSoulPetHint();
    this.sendNotif('soulPet', { type, level });
  }
  changeForm(type: number): void {
    this.curType = type;
    this.sendNotif('soulPets');
  }
  /** Whether a form can be woken or raised now. */
  checkHintByType(type: number): boolean {
    const row = Object.values(cm.huaxing).find((one) => one?.type === type);
    return !!row && (this.huaXingData[type] ?? 0) < row.maxuse && canRise(row);
  }
}

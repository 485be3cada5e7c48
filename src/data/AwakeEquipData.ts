// Awakening: its nine pieces of player and hero, worn in slots of their own, and how far each slot is strengthened.
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Awake } from '../net/modules/awake.ts';
import { byRole } from '../utils/byRole.ts';
import { pairs } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';

type Levels = { [slot: number]: number };
const roleOf = (role: number) => byRole(role, gd.player, gd.hero);

export class AwakeEquipData extends DataBase<'awake'> {
  static readonly SLOTS = [101, 102, 103, 104, 105, 106, 107, 108, 109];
  awakeLevels: Levels = {};
  awakeHeroLevels: Levels = {};

  levelOf(slot: number, role: number): number {
    return byRole(role, this.awakeLevels, this.awakeHeroLevels)[slot] ?? 0;
  }
  setAwakeInfo({ roleType, slotBeanList, equipBeanList }: Payload<typeof Awake, 210001>): void {
    const levels: Levels = {};
    for (const slot of slotBeanList) if (slot) levels[slot.index] = slot.level;
    if (roleType === 2) this.awakeHeroLevels = levels;
    else this.awakeLevels = levels;
    roleOf(roleType).putAll('awake', equipBeanList);
    this.sendNotif('awakeSlot', undefined);
  }
  changeAwakeInfo(change: Payload<typeof Awake, 210002>): void {
    roleOf(change.roleType).put('awake', change.index, change);
    this.sendNotif('awakeSlot', change.index);
  }
  changeAwakeLevel({ roleType, index, level }: Payload<typeof Awake, 210003>): void {
    byRole(roleType, this.awakeLevels, this.awakeHeroLevels)[index] = level;
    this.sendNotif('awakeSlot', index);
  }

  /** Whether the slot's next level exists and can be paid. */
  checkQh(slot: number, role = 1): boolean {
    const next = cm.awakeStrong[this.levelOf(slot, role) + 1];
    return !!next && pairs(byRole(role, next.cost, next.cost1)).every(([item, count]) => gd.bag.getCount(item) >= count);
  }
  checkHint(role: number): boolean {
    const { equipInfo } = roleOf(role);
    return AwakeEquipData.SLOTS.some((slot) => equipInfo[slot] && this.checkQh(slot, role));
  }
}

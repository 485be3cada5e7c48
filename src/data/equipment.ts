// What is worn besides the main pieces and has data of its own: smelted wing equipment and the ornaments.
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Equip } from '../net/modules/equip.ts';
import type { Ronglian } from '../net/modules/ronglian.ts';
import { byRole } from '../utils/byRole.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { SuitUtil } from '../utils/SuitUtil.ts';
import { canRise } from './angler/Rule.ts';
import { DataBase } from './DataBase.ts';
import type { EquipGridData } from './items/EquipGridData.ts';

type Smelted = { [subType: number]: { subType: number; point: number; level: number } };
export class RongLianData extends DataBase<'ronglian'> {
  allRongLianObj: Smelted = {};
  heroAllRongLianObj: Smelted = {};

  setInfo({ roleType, smeltList }: Payload<typeof Ronglian, 147001>): void {
    for (const bean of smeltList) if (bean) byRole(roleType, this.allRongLianObj, this.heroAllRongLianObj)[bean.subType] = bean;
  }
  updateInfo({ roleType, smeltBean }: Payload<typeof Ronglian, 147003>): void {
    this.setInfo({ roleType, smeltList: [smeltBean] });
    this.sendNotif('smeltingLevels');
  }
  /** Of the eyes of a formation, in the order of their page. */
  readonly slots: readonly number[] = [45, 46, 47, 48, 69, 70];
  levelOf(slot: number, role = 1): number {
    return byRole(role, this.allRongLianObj, this.heroAllRongLianObj)[slot]?.level ?? 0;
  }
  /** What the slot gives now, and the next level. */
  stepOf(slot: number, role: number) {
    const rows = cm.ronglian[slot];
    const level = this.levelOf(slot, role);
    return { now: rows?.[level], next: rows?.[level + 1] };
  }
  /** Only what is worn rises, and only when nothing stands in the way. */
  canRise(slot: number, role: number): boolean {
    return !!byRole(role, gd.player, gd.hero).equipInfo[slot]?.itemId && canRise(this.stepOf(slot, role).next);
  }
  getFirstData(suitId: number) {
    return Object.values(cm.rongLianSuit[suitId] ?? {})[0];
  }
  checkIsUp(subType: number): boolean {
    return this.levelOf(subType) > 0;
  }
  private partsOf(suitId: number): number[] {
    return splitNum(this.getFirstData(suitId)?.subType, '#').map((part) => this.levelOf(part));
  }
  /** The row that the player's weakest part has reached, 0 for none. */
  getRongLianSuitId(suitId: number): number {
    const rank = Math.min(...this.partsOf(suitId));
    let reached = 0;
    for (const row of Object.values(cm.rongLianSuit[suitId] ?? {})) {
      if (!row || row.rank > rank) break;
      reached = row.id;
    }
    return reached;
  }
  getSuitNumByLevel(suitId: number, level: number): number {
    return this.partsOf(suitId).filter((own) => own >= level).length;
  }
}

class ZhuxianPeishiEquipVo {
  fightPower = 0;
  /** By server slot; the same pieces lie with whatever else the role wears. */
  equips: { [slot: number]: EquipGridData } = {};
}
export class ZhuxianPeishiEquipData extends DataBase<'zhuxainpeishi'> {
  roleData?: ZhuxianPeishiEquipVo;
  heroData?: ZhuxianPeishiEquipVo;

  getEquip(role: number): ZhuxianPeishiEquipVo {
    const of = role === 1 ? 'roleData' : 'heroData';
    this[of] ??= new ZhuxianPeishiEquipVo();
    return this[of];
  }
  setZhuxianPeishiEquip({ type, fightPower, equipList }: Payload<typeof Equip, 13020>): void {
    const role = type === 1 ? gd.player : gd.hero;
    role.putAll('peishi', equipList);
    assign(this.getEquip(type), { fightPower, equips: role.ofFamily('peishi') });
  }
  updateZhuxianPeishiEquip({ type, fightPower, equipChange }: Payload<typeof Equip, 13021>): void {
    const role = type === 1 ? gd.player : gd.hero;
    const own = this.getEquip(type);
    own.fightPower = fightPower;
    let last: number | undefined;
    for (const change of equipChange) {
      if (!change) continue;
      const { equipIndex: slot, changeEquip } = change;
      const before = SuitUtil.ifPeishiSuit(slot, type);
      role.put('peishi', slot, changeEquip);
      if (changeEquip) last = slot;
      own.equips = role.ofFamily('peishi');
      if (!before && SuitUtil.ifPeishiSuit(slot, type)) Logic.showSuitEff();
    }
    this.sendNotif('ornamentSlot', last);
  }
}

// Nirvana levels of worn slots and what amplifies them: of player and hero, and of another player who is looked at.
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Niepan } from '../net/modules/niepan.ts';
import { byRole } from '../utils/byRole.ts';
import { Logic } from '../utils/Logic.ts';
import { type Pair, pairs } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';
import { byIndex, type Seen } from './viewedRole.ts';

type Levels = { [slot: number]: { level: number; fightPower?: number } | undefined };
type Gains = { [slot: number]: number };
const powerOf = (levels: Levels) => Object.values(levels).reduce((sum, one) => sum + (one?.fightPower ?? 0), 0);

export class NiepanData extends DataBase<'niepan'> {
  NiePanDic: Levels = {};
  heroNiePanDic: Levels = {};
  otherNiePanDic: Levels = {};
  otherHeroNiePanDic: Levels = {};
  power = 0;
  heropower = 0;
  /** What amplifies them. */
  zengfuDic: Gains = {};
  zengfuDicHero: Gains = {};
  otherZengfuDic: Gains = {};
  otherZengfuDicHero: Gains = {};

  levelOf(slot: number, role: number): number {
    return byRole(role, this.NiePanDic, this.heroNiePanDic)[slot]?.level ?? 0;
  }
  private setPower(role: number, power: number): void {
    this[role === 1 ? 'power' : 'heropower'] = power;
  }
  setNiePanInfo({ roleType, niePanInfoList }: Payload<typeof Niepan, 95002>): void {
    const told = byIndex(niePanInfoList, 'subType');
    assign(byRole(roleType, this.NiePanDic, this.heroNiePanDic), told);
    this.setPower(roleType, powerOf(told));
  }
  setNiepanChangeInfo(entry: Payload<typeof Niepan, 95003>['niePanBean'], role = 1): void {
    if (entry) {
      const levels = byRole(role, this.NiePanDic, this.heroNiePanDic);
      levels[entry.subType] = entry;
      this.setPower(role, powerOf(levels));
    }
    this.sendNotif('nirvanaSlot');
  }
  getZengfuInfo({ roleType, NiePanZengFuList }: Payload<typeof Niepan, 95004>): void {
    for (const one of NiePanZengFuList) if (one) byRole(roleType, this.zengfuDic, this.zengfuDicHero)[one.subType] = one.level;
    this.sendNotif('nirvanaAmplifications');
  }
  updateZengfuInfo({ roleType, NiePanZengFuBean: one }: Payload<typeof Niepan, 95006>): void {
    if (one) byRole(roleType, this.zengfuDic, this.zengfuDicHero)[one.subType] = one.level;
    this.sendNotif('nirvanaAmplification');
  }
  gainOf(slot: number, role: number): number {
    return byRole(role, this.zengfuDic, this.zengfuDicHero)[slot] ?? 0;
  }
  /** What the next level of the amplification asks of that role. */
  nextGain(slot: number, role: number): { condition: string | undefined; cost: Pair } | undefined {
    const next = cm.niepanZengfu[slot]?.[this.gainOf(slot, role) + 1];
    const [cost = [0, 0]] = pairs(byRole(role, next?.cost, next?.heroCost));
    return next && { condition: byRole(role, next.condition, next.condition1), cost };
  }
  setOtherNiePanInfo(list: Seen['niePanInfoList'], side: number): void {
    this[side === 1 ? 'otherNiePanDic' : 'otherHeroNiePanDic'] = byIndex(list, 'subType');
  }
  getOtherZengfuInfo(list: Seen['niePanZengFuBeans'], side: number): void {
    const levels = Object.fromEntries(list.flatMap((one) => (one ? [[one.subType, one.level]] : [])));
    this[side === 1 ? 'otherZengfuDic' : 'otherZengfuDicHero'] = levels;
  }
  /** Whether the slot's next level is open and can be paid. */
  checkNPPosHint(slot: number, role = 1): boolean {
    const next = cm.niepan[slot]?.[this.levelOf(slot, role) + 1];
    if (!next || !Logic.checkCondition(String(byRole(role, next.condition, next.condition1)))) return false;
    const [item = 0, count = 0] = byRole(role, next.itemid, next.heroCost).split('#').map(Number);
    return gd.bag.getCount(item, { merge: true }) >= count;
  }
}

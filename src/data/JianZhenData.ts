// The seven-star sword array of the player and of the hero: each sword has a level, a strength and an awakening.
import { cm } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { SevenStar } from '../net/modules/sevenStar.ts';
import type { SwordRow, SwordStrengthSuitRow, SwordSuitRow } from '../tables/arrays.ts';
import { byRole } from '../utils/byRole.ts';
import { canRise } from './angler/Rule.ts';
import { DataBase } from './DataBase.ts';
import { reachedBy } from './numberedParts.ts';

type Sword = { index: number; level: number; strength: number; awakeLevel: number };
type Swords = readonly (Sword | undefined)[];
const SWORDS = 7;
const SWORD_NAMES = ['摇光', '开阳', '玉衡', '天权', '天玑', '天璇', '天枢'];

export class JianZhenData extends DataBase<'jianzhen'> {
  JianZhenIndexInfo: Swords = [];
  JianZhenHeroIndexInfo: Swords = [];
  /** Of another player and hero that are looked at. */
  otherJianZhenIndexInfo: Swords = [];
  otherJianZhenHeroIndexInfo: Swords = [];

  setInfo(swords: Swords, role = 1): void {
    this[role === 1 ? 'JianZhenIndexInfo' : 'JianZhenHeroIndexInfo'] = swords;
    this.sendNotif('swordArray');
  }
  updateJianZhenEquipInfo(sword: Payload<typeof SevenStar, 142002>['bean'], role = 1): void {
    if (sword) this.setInfo([...this.listOf(role).filter((one) => one?.index !== sword.index), sword], role);
  }
  setOtherJianZhenEquip(swords: Swords, side: number): void {
    this[side === 1 ? 'otherJianZhenIndexInfo' : 'otherJianZhenHeroIndexInfo'] = swords;
  }

  listOf(role: number): Swords {
    return byRole(role, this.JianZhenIndexInfo, this.JianZhenHeroIndexInfo);
  }
  getjzDataByPart(part: number, role = 1): Sword {
    return this.getjxDataByPart(part, role) ?? { index: part, level: 0, strength: 0, awakeLevel: 0 };
  }
  /** Nothing as long as the role doesn't have that sword. */
  getjxDataByPart(part: number, role = 1): Sword | undefined {
    return this.listOf(role).find((sword) => sword?.index === part);
  }
  getPosName(part: number): string {
    return SWORD_NAMES[part - 1] ? `${SWORD_NAMES[part - 1]}剑  ` : '';
  }
  getCfgByPartLevel(part: number, level: number): SwordRow | undefined {
    return cm.qixingjianzhen[part]?.[level];
  }
  getCfgByPartStrgth(part: number, strength: number): SwordRow | undefined {
    return cm.qixingjianzhenStrengthen[part]?.[strength];
  }
  getCfgByPartJuexing(part: number, awakeLevel: number): SwordRow | undefined {
    return cm.qixingjianzhenJuexing[part]?.[awakeLevel];
  }
  checkCanUpByPart(part: number, role = 1): boolean {
    return canRise(this.getCfgByPartLevel(part, this.getjzDataByPart(part, role).level + 1));
  }
  checkCanStrgthByPart(part: number, role = 1): boolean {
    const { level, strength } = this.getjzDataByPart(part, role);
    return level > 0 && canRise(this.getCfgByPartStrgth(part, strength + 1));
  }
  checkCanJuexingByPart(part: number, role = 1): boolean {
    const { level, awakeLevel } = this.getjzDataByPart(part, role);
    return level > 0 && canRise(this.getCfgByPartJuexing(part, awakeLevel + 1));
  }

  private values(of: 'level' | 'strength', role: number): number[] {
    return this.listOf(role).map((sword) => sword?.[of] ?? 0);
  }
  /** The level that so many swords have reached, and the strength, when that is high enough. */
  getSuitLevel(count: number, role = 1): number {
    return reachedBy(this.values('level', role), count);
  }
  getStrengthenLevel(count: number, least: number, role = 1): number {
    return reachedBy(this.values('strength', role), count, least);
  }
  getSuitNumByLevel(least: number, role = 1): number {
    return this.values('level', role).filter((level) => level >= least).length;
  }
  getStrengthenNumByLevel(least: number, role = 1): number {
    return this.values('strength', role).filter((strength) => strength >= least).length;
  }
  checkSuitIsAct(part: number, level: number, role = 1): boolean {
    return this.getjzDataByPart(part, role).level >= level;
  }
  getFirstSuitCfgByNum(count: number): SwordSuitRow | undefined {
    return Object.values(cm.qixingjianzhenSuit[count] ?? {})[0];
  }
  getFirstStrengthCfgByNum(tier: number): SwordStrengthSuitRow | undefined {
    return cm.qixingjianzhenStrengthenSuit[tier];
  }
  /** How many swords of an array are there. */
  getSuitNum(swords: Swords = this.JianZhenIndexInfo): number {
    return swords.filter((sword) => sword && sword.level > 0).length;
  }
  /** A whole array is as awake as its sleepiest sword. */
  getJuexingLevel(swords: Swords): number {
    if (swords.length !== SWORDS) return 0;
    return Math.min(...swords.map((sword) => Math.floor((sword?.awakeLevel ?? 0) / SWORDS)));
  }
}

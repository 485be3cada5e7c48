// Dragon-emperor equipment of the player and of the hero: ten parts, three elements in each, and two levels of the whole.
import { assign } from '../engine/assign.ts';
import { cm } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Dragonking } from '../net/modules/dragonking.ts';
import type { DragonElementRow, DragonLevelRow, DragonPartRow, DragonSuitRow } from '../tables/arrays.ts';
import type { Table } from '../tables/tables.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs } from '../utils/packed.ts';
import { canRise } from './angler/Rule.ts';
import { DataBase } from './DataBase.ts';
import { reachedBy } from './numberedParts.ts';
import { present } from './present.ts';

type Part = { index: number; level: number };
type Told<Id extends keyof (typeof Dragonking)['replies']> = Payload<typeof Dragonking, Id>;
type Empowerment = NonNullable<NonNullable<Told<137005>['fuLingInfoList'][number]>['fuLingIndexInfo'][number]>;
type Whole = Pick<Told<137008>, 'level' | 'fightPower'>;

const DRAGON_PARTS = ['角', '睛', '牙', '须', '鳞', '爪', '筋', '骨', '心', '珠'];
const ELEMENTS = [1, 2, 3];

export class HeroLongHuangData extends DataBase<'herolonghuang' | 'longhuang'> {
  longHuangIndexInfo: Part[] = [];
  fightPower = 0;
  fuLingInfo: { fuLingIndexInfo: Empowerment[]; fightPower: number } = { fuLingIndexInfo: [], fightPower: 0 };
  fuLingFightPower = 0;
  longHuangPuInfo?: Whole;
  longHuangJfInfo?: Whole;
  /** Of a role that is looked at, by part. */
  otherLongHuangEquip: { [part: number]: Part } = {};

  setInfo([first]: Told<137001>['dragonKingInfoList']): void {
    this.longHuangIndexInfo = present(first?.dragonKingIndexInfo);
    this.fightPower = first?.fightPower ?? 0;
  }
  updateLongHuangEquipInfo(change: Told<137003>): void {
    const { index, level, fightPower } = change;
    const own = this.getlhDataByPart(index);
    if (own) own.level = level;
    else this.longHuangIndexInfo.push({ index, level });
    this.fightPower = fightPower;
    this.sendNotif('emperorPart', change);
  }
  setFuLingInfo([first]: Told<137005>['fuLingInfoList']): void {
    this.fuLingFightPower = first?.fightPower ?? 0;
    this.fuLingInfo = { fuLingIndexInfo: present(first?.fuLingIndexInfo), fightPower: this.fuLingFightPower };
    this.sendNotif('emperorEmpowerments');
  }
  updateFuLingInfo(change: Told<137007>): void {
    const { index: type, xType, level, value, maxValue, fightPower } = change;
    const own = this.getFuLingByPartXtype(type, xType);
    if (own) assign(own, { level, value, maxValue });
    else this.fuLingInfo.fuLingIndexInfo.push({ type, xType, level, value, maxValue });
    this.fuLingFightPower = fightPower;
    this.sendNotif('emperorEmpowered', change);
  }
  setLonghuangPuInfo(info: Whole): void {
    this.longHuangPuInfo = info;
  }
  updateLongHuangPuInfo({ level, fightPower }: Whole): void {
    this.longHuangPuInfo = { level, fightPower };
    this.sendNotif('emperorAmplified');
  }
  setLonghuangJfInfo(info: Whole): void {
    this.longHuangJfInfo = info;
  }
  updateLongHuangJfInfo({ level, fightPower }: Whole): void {
    this.longHuangJfInfo = { level, fightPower };
    this.sendNotif('emperorReleased');
  }
  setOtherLongHuangEquip(parts: readonly Part[]): void {
    this.otherLongHuangEquip = Object.fromEntries(parts.map((part) => [part.index, part]));
  }

  getlhDataByPart(part: number): Part | undefined {
    return this.longHuangIndexInfo.find(({ index }) => index === part);
  }
  getCfgByPartLevel(part: number, level: number): DragonPartRow | undefined {
    return cm.longhuang[part]?.[level];
  }
  checkCanUpByPart(part: number): boolean {
    return canRise(this.getCfgByPartLevel(part, (this.getlhDataByPart(part)?.level ?? 0) + 1));
  }
  getPosName(part: number): string {
    return DRAGON_PARTS[part - 1] ? `龙${DRAGON_PARTS[part - 1]}` : '';
  }
  getSuitNum(): number {
    return this.longHuangIndexInfo.length;
  }
  /** The level that so many parts have reached. */
  getSuitLevel(count: number): number {
    return reachedBy(
      this.longHuangIndexInfo.map(({ level }) => level),
      count,
    );
  }
  getSuitNumByLevel(least: number): number {
    return this.longHuangIndexInfo.filter(({ level }) => level >= least).length;
  }
  checkSuitIsAct(part: number, level: number): boolean {
    return this.longHuangIndexInfo.some((one) => one.index === part && one.level >= level);
  }
  getFirstSuitCfgByNum(count: number): DragonSuitRow | undefined {
    return Object.values(cm.longhuangSuit[count] ?? {})[0];
  }

  getFuLingByPartXtype(part: number, xType: number): Empowerment | undefined {
    return this.fuLingInfo.fuLingIndexInfo.find((one) => one.type === part && one.xType === xType);
  }
  /** What an element still asks of the others of its part, as element and level. */
  lacksOf(part: number, xType: number): (readonly [xType: number, level: number])[] {
    const asked = xType === 1 ? [] : pairs(cm.fuling[part]?.[xType]?.[1]?.condition);
    return asked.filter(([other, level]) => (this.getFuLingByPartXtype(part, other)?.level ?? 0) < level);
  }
  /** Whether an element is unlocked. */
  checkFuLingByPartXtype(part: number, xType: number): boolean {
    return !!cm.fuling[part]?.[xType]?.[1] && !this.lacksOf(part, xType).length;
  }
  nextFuLing(part: number, xType: number): DragonElementRow | undefined {
    return cm.fuling[part]?.[xType]?.[(this.getFuLingByPartXtype(part, xType)?.level ?? 0) + 1];
  }
  checkFuLingHintByPartXtype(part: number, xType: number): boolean {
    const next = this.nextFuLing(part, xType);
    return !!next && this.checkFuLingByPartXtype(part, xType) && Logic.checkCostItems(next.cost);
  }
  checkFuLingHintByPart(part: number): boolean {
    return ELEMENTS.some((xType) => this.checkFuLingHintByPartXtype(part, xType));
  }

  getLongHuangPuInfo(): Whole | undefined {
    return this.longHuangPuInfo;
  }
  getLongHuangJfInfo(): Whole | undefined {
    return this.longHuangJfInfo;
  }
  checkLongHuangPuUp(): boolean {
    return wholeRises(cm.longhuangzengfu, this.longHuangPuInfo);
  }
  checkLongHuangJfUp(): boolean {
    return wholeRises(cm.longhuangjiefang, this.longHuangJfInfo);
  }
}
export class LongHuangData extends HeroLongHuangData {}

/** A level of the whole: its first row says from when on it is open. */
export function wholeRises(rows: Table<Pick<DragonLevelRow, 'condition' | 'cost'>>, whole: { level: number } | undefined): boolean {
  const next = rows[(whole?.level ?? 0) + 1];
  return canRise(next && { condition: rows[1]?.condition, cost: next.cost });
}

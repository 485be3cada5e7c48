// What the wardrobe holds for player and hero, and fame.
import { cm, gd } from '../globals.ts';
import type { Payload } from '../net/module.ts';
import type { Growup } from '../net/modules/growup.ts';
import type { Title } from '../net/modules/title.ts';
import type { StarLevelRow } from '../tables/wardrobe.ts';
import { UIType } from '../ui/uiTypes.ts';
import { byRole } from '../utils/byRole.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';

/** Kinds of `cm.title`. */
export const title_type = { cloth: 0, weapon: 1, foot: 2, title: 3, huiji: 4, zuoqi: 9 } as const;
/** Where a role keeps what it wears of each kind. */
const WORN: { [type: number]: 'fashionId' | 'weaponId' | 'footId' | 'titleId' | 'huiJiId' | 'zuoqiId' | undefined } = {
  [title_type.cloth]: 'fashionId',
  [title_type.weapon]: 'weaponId',
  [title_type.foot]: 'footId',
  [title_type.title]: 'titleId',
  [title_type.huiji]: 'huiJiId',
  [title_type.zuoqi]: 'zuoqiId',
};
/** `timeout` in server seconds, 0 for ever. */
type OwnedTitle = { titleId: number; level: number; timeout: number };
type SlotTitle = OwnedTitle & { /** From 1. */ index: number };
type Emblems = Payload<typeof Title, 33022>['titleStrengthList'];
type Growths = Payload<typeof Growup, 45001>['list'];

export class FameData extends DataBase<'fame'> {
  level = 0;
  fameInfo?: Payload<typeof Title, 33001>;
  /** By title. */
  titleDic: Record<number, OwnedTitle> = {};
  heroTitleDic: Record<number, OwnedTitle> = {};
  /** Those in a slot, by title. */
  onTitleDic: Record<number, SlotTitle> = {};
  heroOnTitleDic: Record<number, SlotTitle> = {};
  /** How strong the slots of titles are. */
  titleCaoLv = 0;
  heroTitleCaoLv = 0;
  /** Items that opened a further slot. */
  caoSpecialNum = 0;
  heroCaoSpecialNum = 0;
  huijiArr: Emblems = [];
  heroHuijiArr: Emblems = [];
  cosDic: Growths = [];
  heroCosDic: Growths = [];
  /** The role for which the last wardrobe item was used; the wardrobe opens on it. */
  putOnRoleOrHero = 0;

  update(info: Payload<typeof Title, 33001>): void {
    this.level = info.level;
    this.fameInfo = info;
    this.sendNotif('fameRecord', info);
  }
  updataTitleList({ titleList, HeroTitleList }: Payload<typeof Title, 33005>): void {
    for (const [groups, owned] of [
      [titleList, this.titleDic],
      [HeroTitleList, this.heroTitleDic],
    ] as const)
      for (const title of groups.flatMap((group) => group?.titleList ?? [])) if (title) owned[title.titleId] = title;
  }
  addTitle(title: Payload<typeof Title, 33003>): void {
    const { titleId, objType } = title;
    if (!titleId) return;
    this.ownedBy(objType)[titleId] = title;
    this.wear(titleId, objType);
    if (cm.title[titleId]?.type !== title_type.title) this.sendNotif('wardrobeGained', titleId);
  }
  removeTitle({ titleId, objType }: Payload<typeof Title, 33004>): void {
    delete this.ownedBy(objType)[titleId];
    const row = cm.title[titleId];
    if (!row) console.warn(`不存在id${titleId}的titiel`);
    else if (this.wornOf(row.type, objType) === titleId) this.takeOff(row.type, objType);
    this.sendNotif('wardrobeLost');
  }
  putOnTitle(title: Payload<typeof Title, 33007>): void {
    this.ownedBy(title.objType)[title.titleId] = title;
    this.wear(title.titleId, title.objType);
    this.sendNotif('wardrobeGained');
  }
  putOffTitle({ titleId, objType }: Payload<typeof Title, 33009>): void {
    const row = cm.title[titleId];
    if (row) this.takeOff(row.type, objType);
    this.sendNotif('wardrobeLost');
  }
  titleLevelChange({ titleId, level, objType }: Payload<typeof Title, 33012>): void {
    const title = this.ownedBy(objType)[titleId];
    if (!title) return;
    title.level = level;
    this.sendNotif('wardrobeGained', titleId);
  }
  updateTitleCaoLv({ objType, level }: Payload<typeof Title, 33014>): void {
    this[byRole(objType, 'titleCaoLv', 'heroTitleCaoLv')] = level;
    this.sendNotif('titleSlotStrength');
  }
  updateTitleSpecialNum({ objType, count }: Payload<typeof Title, 33017>): void {
    this[byRole(objType, 'caoSpecialNum', 'heroCaoSpecialNum')] = count;
    this.sendNotif('titleSlotItems');
  }
  updateRoleOnTitle({ objType, beans }: Payload<typeof Title, 33016>): void {
    const worn = Object.fromEntries(beans.flatMap((title) => (title ? [[title.titleId, title]] : [])));
    this[byRole(objType, 'onTitleDic', 'heroOnTitleDic')] = worn;
    this.sendNotif('wornTitles');
  }
  updateHuijiData({ titleStrengthList, HeroTitleStrengthList }: Payload<typeof Title, 33022>): void {
    this.huijiArr = titleStrengthList;
    this.heroHuijiArr = HeroTitleStrengthList;
    this.sendNotif('emblems');
  }
  putgrowup({ list, roleType }: Payload<typeof Growup, 45001>): void {
    this[byRole(roleType, 'cosDic', 'heroCosDic')] = list;
  }
  growupchange({ bean, roleType }: Payload<typeof Growup, 45002>): void {
    if (!bean) return;
    const key = byRole(roleType, 'cosDic', 'heroCosDic');
    const known = this[key].some((one) => one?.cfgId === bean.cfgId);
    this[key] = known ? this[key].map((one) => (one?.cfgId === bean.cfgId ? bean : one)) : [...this[key], bean];
  }

  ownedBy(role: number): Record<number, OwnedTitle> {
    return byRole(role, this.titleDic, this.heroTitleDic);
  }
  slotsOf(role: number): Record<number, SlotTitle> {
    return byRole(role, this.onTitleDic, this.heroOnTitleDic);
  }
  /** What a role wears of a kind, 0 for nothing. */
  wornOf(type: number, role: number): number {
    const field = WORN[type];
    return field ? byRole(role, gd.player, gd.hero)[field] : 0;
  }
  isWorn(titleId: number, role: number): boolean {
    return this.wornOf(cm.title[titleId]?.type ?? -1, role) === titleId || !!this.slotsOf(role)[titleId];
  }
  huijiLevel(titleId: number, role: number): number {
    return byRole(role, this.huijiArr, this.heroHuijiArr).find((one) => one?.titleId === titleId)?.level ?? 0;
  }
  /** What the next level of a line of stars asks of a role. */
  conditionOf(row: StarLevelRow | undefined, role: number): string | undefined {
    return byRole(role, row?.condition, row?.condition1);
  }
  /** Whether an emblem can be raised. */
  checkOneHuiji(titleId: number, role: number): boolean {
    const next = cm.titleStreng[1]?.[titleId]?.[this.huijiLevel(titleId, role) + 1];
    return (
      !!next &&
      Logic.checkCondition(this.conditionOf(next, role)) &&
      pairs(next.cost).every(([item, count]) => gd.bag.getCount(item) >= count)
    );
  }
  /** One, one more when the slots are as strong as they get, one more for a special item. */
  slotCount(role: number): number {
    const isFull = !cm.chenghaoStrengthen[byRole(role, this.titleCaoLv, this.heroTitleCaoLv) + 1];
    return 1 + Number(isFull) + Number(byRole(role, this.caoSpecialNum, this.heroCaoSpecialNum) > 0);
  }
  /** Whether the slots of a role's titles can be strengthened. */
  checkTitleCaoAngle(role = 1): boolean {
    const level = byRole(role, this.titleCaoLv, this.heroTitleCaoLv);
    const next = cm.chenghaoStrengthen[level + 1];
    return (
      level > 0 &&
      !!next &&
      Logic.checkOpenLevel(UIType.titleSlots) &&
      pairs(next.cost).every(([item, count]) => gd.bag.getCount(item, { merge: true }) >= count)
    );
  }
  /** Whether something that a role owns can be raised. */
  checkSelectAnger(role: number): boolean {
    return Object.keys(byRole(role, gd.angler.cosPlayRedHit, gd.angler.cosPlayRedHitHero)).length > 0;
  }
  private wear(titleId: number, role: number): void {
    const field = WORN[cm.title[titleId]?.type ?? -1];
    if (field) byRole(role, gd.player, gd.hero)[field] = titleId;
  }
  private takeOff(type: number, role: number): void {
    const field = WORN[type];
    if (field) byRole(role, gd.player, gd.hero)[field] = 0;
  }
}

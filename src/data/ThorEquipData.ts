// Thunder-god equipment: groups of ten parts, which pieces of the bag wake and replace and which materials raise.
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Leishenequip } from '../net/modules/leishenequip.ts';
import type { ThunderPartRow, ThunderSuitRow } from '../tables/arrays.ts';
import { GlobalId } from '../tables/names/global.ts';
import { Logic } from '../utils/Logic.ts';
import { splitNum } from '../utils/packed.ts';
import { thunderPiece } from '../utils/thunderPiece.ts';
import { canRise } from './angler/Rule.ts';
import { DataBase } from './DataBase.ts';
import { wholeRises } from './dragonKing.ts';

type Told<Id extends keyof (typeof Leishenequip)['replies']> = Payload<typeof Leishenequip, Id>;
type Part = { index: number; level: number };
type Group = { parts: Part[]; fightPower: number };
type Whole = Pick<Told<93010>, 'level' | 'fightPower'>;
type ByRole<T> = { [role: number]: { [group: number]: T | undefined } | undefined };

/** The ids of the ten parts in the order of the ring. */
export const thunderParts = (): number[] => splitNum(cm.global[GlobalId.thunderParts]?.value, '#');
const THUNDER_PARTS = ['雷冠', '雷铠', '雷刃', '雷盾', '雷珠', '雷靴', '雷环', '雷佩', '雷印', '雷翼'];

type BagPiece = { itemId: number; lid: Long };

export class ThorEquipData extends DataBase<'thor'> {
  thorEquip: ByRole<Group> = {};
  thorPuInfo: ByRole<Whole> = {};

  setInfo({ roleType, group, leiShenInfoList: [first] }: Told<93001>): void {
    this.thorEquip[roleType] ??= {};
    const parts = (first?.leiShenIndexInfo ?? []).flatMap((part) => part ?? []);
    assign(this.thorEquip[roleType], { [group]: { parts, fightPower: first?.fightPower ?? 0 } });
    this.sendNotif('thunderDrawn');
  }
  updateThorEquipData(change: Told<93003>): void {
    const { roleType, group, index, level, fightPower } = change;
    const own = this.getThorEquip(roleType, group);
    if (!own) return;
    const woken = !this.getThorLevel(roleType, group, index);
    own.parts = [...own.parts.filter((part) => part.index !== index), { index, level }];
    own.fightPower = fightPower;
    if (woken) this.sendNotif('thunderPartActive');
    else this.sendNotif('thunderPart', change);
    gd.angler.checkLeishenHint();
  }
  setThorPuInfo({ roleType, leiShenZengFuInfo: list }: Told<93008>): void {
    this.thorPuInfo[roleType] = Object.fromEntries(list.flatMap((one) => (one ? [[one.group, one]] : [])));
  }
  updateThorPuInfo({ roleType, group, level, fightPower }: Told<93010>): void {
    this.thorPuInfo[roleType] = { ...this.thorPuInfo[roleType], [group]: { level, fightPower } };
    this.sendNotif('thunderAmplified');
    gd.angler.checkLeishenHint();
  }

  /** Nothing before the server has told of it. */
  getThorEquip(role: number, group: number): Group | undefined {
    return this.thorEquip[role]?.[group];
  }
  getThorEquipByPart(role: number, group: number, part: number): Part | undefined {
    return this.getThorEquip(role, group)?.parts.find(({ index }) => index === part);
  }
  getThorLevel(role: number, group: number, part: number): number {
    return this.getThorEquipByPart(role, group, part)?.level ?? 0;
  }
  getThorPuInfo(role: number, group: number): Whole | undefined {
    return this.thorPuInfo[role]?.[group];
  }
  getSuitNum(role: number, group: number): number {
    return this.getThorEquip(role, group)?.parts.filter(({ level }) => level > 0).length ?? 0;
  }
  getPosName(part: number): string {
    return THUNDER_PARTS[part - 1] ?? '';
  }
  getCfgByPartLevel(group: number, part: number, level: number): ThunderPartRow | undefined {
    return cm.leishen[group]?.[part]?.[level];
  }
  getFirstSuitCfgByNum(group: number, count: number): ThunderSuitRow | undefined {
    return Object.values(cm.leishensuit[group]?.[count] ?? {})[0];
  }

  /** The best piece of the bag that gives the part a level above this one. */
  getBetterPart(group: number, part: number, level: number): [piece: BagPiece, level: number] | undefined {
    let best: [BagPiece, number] | undefined;
    for (const item of gd.bag.itemList) {
      const piece = thunderPiece(cm.item[item.itemId]);
      if (piece?.group === group && piece.type === part && piece.level > (best?.[1] ?? level)) best = [item, piece.level];
    }
    return best;
  }
  /** What the part's next step takes from the bag: a better piece first. */
  nextCost(group: number, part: number, level: number): string | undefined {
    const better = this.getBetterPart(group, part, level);
    const next = this.getCfgByPartLevel(group, part, level + 1);
    if (better && next) return `${better[0].itemId}#1`;
    return (level ? undefined : next?.costup) ?? next?.cost;
  }
  checkCanUpByPart(role: number, group: number, part: number): boolean {
    const level = this.getThorLevel(role, group, part);
    const next = this.getCfgByPartLevel(group, part, level + 1);
    return canRise(next && { condition: next.condition, cost: this.nextCost(group, part, level) });
  }
  getUpgradeHint(role: number, group: number, part: number): boolean {
    return this.checkCanUpByPart(role, group, part);
  }
  haveUpgradeHint(role: number): boolean {
    return Object.keys(cm.leishen).some((group) => thunderParts().some((part) => this.getUpgradeHint(role, Number(group), part)));
  }
  checkThorPuUp(role: number, group: number): boolean {
    const rows = Object.entries(cm.leishenzengfu[group] ?? {});
    const paid = rows.map(([level, row]) => [level, row && { ...row, cost: role === 2 ? row.cost2 : row.cost }]);
    return wholeRises(Object.fromEntries(paid), this.getThorPuInfo(role, group));
  }
  /** Pieces of the bag that can no longer improve their part. */
  surplus(role: number, group: number): (typeof gd.bag.itemList)[number][] {
    return gd.bag.itemList.filter(({ itemId }) => {
      const piece = thunderPiece(cm.item[itemId]);
      return piece?.group === group && piece.level <= this.getThorLevel(role, group, piece.type);
    });
  }
  haveDissolveHint(role: number, group: number): boolean {
    return this.surplus(role, group).length > 0;
  }
}
/** A group of a role can be improved: one of its parts, or the whole. */
export const checkOneLeishenHint = (role: number, group: number): boolean =>
  thunderParts().some((part) => gd.thor.checkCanUpByPart(role, group, part)) ||
  (Logic.checkCondition(cm.leishenzengfu[group]?.[1]?.condition) && gd.thor.checkThorPuUp(role, group));

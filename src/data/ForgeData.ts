// The forge: what was improved on pieces and their slots, what can be improved now, and copies of records for item cells.
import { assign } from '../engine/assign.ts';
import { cm, gd, net } from '../globals.ts';
import { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { Castsoul } from '../net/modules/castsoul.ts';
import type { Equip } from '../net/modules/equip.ts';
import type { Godcast } from '../net/modules/godcast.ts';
import type { Refine } from '../net/modules/refine.ts';
import type { Strengthen } from '../net/modules/strengthen.ts';
import type { StarRow } from '../tables/items.ts';
import { ItemCol, ItemKind, STAR_ARM } from '../tables/items.ts';
import { GlobalId } from '../tables/names/global.ts';
import { askOnce } from '../ui/askOnce.ts';
import { byRole } from '../utils/byRole.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs, priceAfter } from '../utils/packed.ts';
import { DataBase } from './DataBase.ts';
import { EquipGridData } from './items/EquipGridData.ts';
import { BagEquipGridData, type GridData } from './items/GridData.ts';
import { Extra, extraOf } from './items/records.ts';
import { byIndex, type Seen } from './viewedRole.ts';

/** Records of bags; inscriptions name their item `mingWenId`. */
type Copied = Partial<Omit<GridData, 'from'>> & { mingWenId?: number };
type Piece = Partial<Pick<GridData, 'itemId' | 'extraType' | 'extraValue'>> | undefined;
type Washed = Payload<typeof Equip, 13034>;
/** Of a role or in the bag. */
type OnePiece = Pick<Washed, 'lid' | 'roleType'>;
type Casting = { type: number; level: number };
type Castings = { [type: number]: Casting | undefined };

/** How far a slot has come. */
export type ReinForceVo = {
  index: number;
  level: number;
  luck: number;
  /** Where the slot stands in its page. */
  cindex: number;
  roletype: number;
};
type Slots = { [slot: number]: ReinForceVo | undefined };
export const reinForceVo = (index: number, level = 0, luck = 0, roletype = 1): ReinForceVo => ({
  index,
  level,
  luck,
  cindex: EquipGridData.getClientIndexByServerIndex(index),
  roletype,
});

const NO_STARS = 998;
/** This type rises without a piece. */
const BARE = 460;
const MAIN = Array.from({ length: 10 }, (_, i) => i + 1);

const LOST = '有更好的洗炼属性尚未保存，继续洗炼将会丢失，是否继续？';
export class ForgeData extends DataBase<'forge'> {
  // Tabs of the forge window.
  static readonly TYPE_qh_zhen = 0;
  static readonly TYPE_qh = 1;
  static readonly TYPE_jl = 4;
  static readonly TYPE_cc = 6;
  static readonly TYPE_SOUL = 7;
  static readonly TYPE_XL = 8;
  // The lists of worn pieces and of those in the bag, as windows and server call them.
  static readonly PAGE_EQUIPPED = 1;
  static readonly PAGE_INVENTORY = 2;

  mineStrength: { fightValue: number; list: Slots } = { fightValue: 0, list: {} };
  /** Tempering, the player's and the hero's. */
  readonly mineRefine = { lid: Long.Zero, fightValue: 0, list: {} as Slots, herolist: {} as Slots };
  zhuHunData: Castings = {};
  zhuHunDataHero: Castings = {};
  shenZhuData: Castings = {};
  shenzhuDatahero: Castings = {};
  /** The last result of washing, until it is kept. */
  unsavedXiLian: Washed | undefined;
  /** The piece whose soul was refined last. */
  private soulAsked: OnePiece | undefined;
  /** Ask before a result is lost. */
  alertXiLianLost = true;

  // Of another role that is looked at, the player's and the hero's.
  OtherForgeDic: { [slot: number]: { refileLevel: number } } = {};
  OtherHeroForgeDic: { [slot: number]: { refileLevel: number } } = {};
  otherzhuhunData: { [type: number]: { level: number } } = {};
  otherzhuhunDataHero: { [type: number]: { level: number } } = {};
  othershenzhuData: { [type: number]: { level: number } } = {};
  othershenzhuDataHero: { [type: number]: { level: number } } = {};
  setOtherRefineInfo(list: Seen['refineList'], side = 1): void {
    this[side === 1 ? 'OtherForgeDic' : 'OtherHeroForgeDic'] = byIndex(list, 'equipSlot');
  }
  setOtherZhuhunData(list: Seen['castSoulEquipList'], side: number): void {
    this[side === 1 ? 'otherzhuhunData' : 'otherzhuhunDataHero'] = byIndex(list, 'type');
  }
  setotherShenzhuData(list: Seen['godCastList'], side: number): void {
    this[side === 1 ? 'othershenzhuData' : 'othershenzhuDataHero'] = byIndex(list, 'type');
  }

  getStengthenLevel(slot: number): number {
    return this.mineStrength.list[slot]?.level ?? 0;
  }
  setReinForceInfo(message: Payload<typeof Strengthen, 12002>): void {
    const list: Slots = {};
    for (const slot of message.strengthenList) if (slot) list[slot.index] = reinForceVo(slot.index, slot.configId, slot.blessingValue);
    this.mineStrength = { fightValue: message.fightValue, list };
    this.sendNotif('strengthenings', message);
  }
  setReinForceChange({ fightValue, strengthenBean, result, type, heroId }: Payload<typeof Strengthen, 12004>): void {
    if (!strengthenBean) return;
    const { index, configId, blessingValue } = strengthenBean;
    this.mineStrength.fightValue = fightValue;
    const bless = blessingValue - (this.mineStrength.list[index]?.luck ?? 0);
    const vo = reinForceVo(index, configId, blessingValue);
    this.mineStrength.list[index] = vo;
    this.sendNotif('strengthened', { vo, result, type, heroId, bless });
  }

  /** How far the slots of a role are tempered. */
  refinesOf(role: number): Slots {
    return byRole(role, this.mineRefine.list, this.mineRefine.herolist);
  }
  setRefineInfo(message: Payload<typeof Refine, 55001>): void {
    const { roleType, fightValue, refineInfoList } = message;
    const list: Slots = {};
    for (const slot of refineInfoList) if (slot) list[slot.equipSlot] = reinForceVo(slot.equipSlot, slot.refileLevel, 0, roleType);
    Object.assign(this.mineRefine, { lid: gd.player.uid, fightValue, [roleType === 1 ? 'list' : 'herolist']: list });
    this.sendNotif('temperings', message);
  }
  changeRefine({ roleType, refineInfo, fightValue, type, heroId }: Payload<typeof Refine, 55003>): void {
    if (!refineInfo) return;
    const { equipSlot, refileLevel } = refineInfo;
    const list = this.refinesOf(roleType);
    list[equipSlot] ??= reinForceVo(equipSlot, 0, 0, roleType);
    const vo = list[equipSlot] as ReinForceVo;
    const result = vo.level < refileLevel ? 1 : 0;
    vo.level = refileLevel;
    this.mineRefine.fightValue = fightValue;
    this.sendNotif('tempered', { result, vo, type, heroId });
  }

  updateinherit(): void {
    this.sendNotif('pieceInherited');
  }
  /** The answer tells neither the piece nor its level. */
  refineSoul(page: number, { lid, index = 0 }: Partial<GridData>, roleType: number, added: readonly number[]): void {
    if (!lid) return;
    this.soulAsked = { lid, roleType };
    net.SoulrefineModel.ins().refine(page, lid, page === ForgeData.PAGE_EQUIPPED ? index : 0, roleType, added);
  }
  onSoulResult(worked: boolean): void {
    const piece = worked && this.soulAsked && this.pieceOf(this.soulAsked);
    if (piece) piece.refineSoulLevel = (piece.refineSoulLevel ?? 0) + 1;
    this.sendNotif('soulRefined', worked);
  }
  onXiLianResult(result: Washed): void {
    this.unsavedXiLian = result;
    this.sendNotif('washed', true);
  }
  onSaveXiLianResult({ lid, roleType, jiPinBean }: Washed): void {
    const piece = this.pieceOf({ lid, roleType });
    if (piece) piece.jiPinBean = jiPinBean;
    const saved = this.unsavedXiLian;
    if (!saved?.lid.equals(lid)) return;
    this.unsavedXiLian = undefined;
    this.sendNotif('washingKept', saved);
  }
  abortUnsavedXiLian(): void {
    if (!this.unsavedXiLian) return;
    this.unsavedXiLian = undefined;
    this.sendNotif('washingKept', false);
  }
  /** Answers whether the next wash may go ahead: a better result that nobody has kept is not thrown away unasked. */
  ensureNoUnsavedBestAttr(answer: (go: boolean) => void): void {
    const { unsavedXiLian: waits } = this;
    const kept = waits && this.pieceOf(waits);
    const isBetter = !!kept && Logic.getAllPower(undefined, waits.jiPinBean) > Logic.getAllPower(undefined, kept.jiPinBean);
    if (isBetter) askOnce({ ask: LOST, flag: [this, 'alertXiLianLost'] }, { yes: () => answer(true), no: () => answer(false) });
    else answer(true);
  }
  private pieceOf({ lid, roleType }: OnePiece): Pick<GridData, 'jiPinBean' | 'refineSoulLevel'> | undefined {
    const worn = Object.values(byRole(roleType, gd.player, gd.hero).equipInfo);
    return worn.find((piece) => piece.lid?.equals(lid)) ?? gd.bag.bagDic[lid.toString()];
  }

  /** Soul casting and divine casting of a role, by slot. */
  soulCasts(role: number): Castings {
    return byRole(role, this.zhuHunData, this.zhuHunDataHero);
  }
  godCasts(role: number): Castings {
    return byRole(role, this.shenZhuData, this.shenzhuDatahero);
  }
  setZhuHunData(list: Payload<typeof Castsoul, 181003>['castSoulList'], role: number): void {
    assign(this.soulCasts(role), byIndex(list, 'type'));
    this.sendNotif('soulCast');
  }
  updateZhuHunData(cast: Payload<typeof Castsoul, 181002>['soulBean'], role: number): void {
    if (cast) this.soulCasts(role)[cast.type] = cast;
    gd.angler.checkZhuHunHint();
    this.sendNotif('soulCast');
  }
  setShenZhuData(list: Payload<typeof Godcast, 185003>['godCastList'], role: number): void {
    assign(this.godCasts(role), byIndex(list, 'type'));
  }
  updateShenZhuData(cast: Payload<typeof Godcast, 185002>['godCastBean'], role: number): void {
    if (cast) this.godCasts(role)[cast.type] = cast;
    this.sendNotif('divineCast');
  }
  getShenZhuLv(role = 1): number {
    return Object.values(this.godCasts(role)).reduce((sum, cast) => sum + (cast?.level ?? 0), 0);
  }
  /** The effect that divine casting puts on the cell of a slot, 0 for none; `view` is the cell's `from` or the tooltip's. */
  isShenZhuAndNeedShowEff(view: number, slot: number): number {
    const casts = { 2: this.shenZhuData, 8: this.shenZhuData, 3: this.shenzhuDatahero, 9: this.shenzhuDatahero }[view];
    const seen = { 6: this.othershenzhuDataHero, 1: this.othershenzhuDataHero, 5: this.othershenzhuData, 0: this.othershenzhuData }[view];
    const level = (casts ?? seen)?.[slot]?.level ?? 0;
    return (level > 0 && cm.shenZhu[slot]?.[level]?.evolution) || 0;
  }

  /** Whether a slot can be tempered further now; slots are counted as their page does. */
  checkRefineHint(clientIndex: number, role: number): boolean {
    const slot = EquipGridData.getServerIndexByClientIndex(clientIndex, 1);
    const next = cm.refines[slot]?.[(this.refinesOf(role)[slot]?.level ?? 0) + 1];
    if (!next || !Logic.checkCondition(byRole(role, next.condition, next.condition1))) return false;
    const [[item, count] = [0, 0]] = pairs(byRole(role, next.cost, next.cost1));
    return (gd.bag.itemCount[item] ?? 0) >= count;
  }
  checkZhuHunUp(type: number, role = 1): boolean {
    if (!this.isWear(type, role) && type !== BARE) return false;
    const next = cm.zhuhun[type]?.[(this.soulCasts(role)[type]?.level ?? 0) + 1];
    const offered = next && Logic.checkCondition(byRole(role, next.showCondition, next.showCondition1));
    return !!offered && Logic.checkCondition(byRole(role, next.condition, next.condition1)) && Logic.checkCostItems(next.cost);
  }
  checkShenZhuUp(type: number, role = 1): boolean {
    const next = this.isWear(type, role) && cm.shenZhu[type]?.[(this.godCasts(role)[type]?.level ?? 0) + 1];
    return !!next && Logic.checkCondition(byRole(role, next.condition, next.condition1)) && Logic.checkCostItems(next.cost);
  }
  /** What a role wears in a slot that can be cast. */
  castPiece(slot: number, role = 1): EquipGridData | undefined {
    const { equipInfo } = byRole(role, gd.player, gd.hero);
    return [Logic.isLianHun, Logic.isLingBao, Logic.isZhanZhuang].some((fits) => fits(slot)) ? equipInfo[slot] : undefined;
  }
  /** `other`: of the role that is looked at. */
  isWear(slot: number, role = 1, other = false): boolean {
    if (!other || !Logic.isZhanZhuang(slot)) return !!this.castPiece(slot, role);
    return !!byRole(role, gd.player.otherPlayerEquip, gd.hero.otherHeroEquip)?.[slot];
  }

  /** The stars of a piece: how many it has, may have now and may ever have, and the row of the next one. */
  starsOf(piece: Partial<Pick<GridData, 'itemId' | 'itemStarBean' | 'refineSoulLevel'>>) {
    const row = cm.item[piece.itemId ?? 0];
    const stars = cm.upStar[row?.[ItemCol.slot] ?? 0] ?? {};
    const level = piece.itemStarBean?.level ?? 0;
    const { levelMax, bySoul } = cm.upStarMax[row?.[ItemCol.quality] ?? 0] ?? { levelMax: Object.keys(stars).length, bySoul: '' };
    const most = Math.min(levelMax, priceAfter(bySoul, piece.refineSoulLevel ?? 0) || levelMax);
    const tier = Math.floor(Math.max(0, level - 1) / 10);
    const lit = level - tier * 10;
    return { level, most, levelMax, next: stars[level + 1], tier, lit, places: Math.max(lit, Math.min(10, levelMax - tier * 10)) };
  }
  isStarAble(piece: Piece): boolean {
    const row = cm.item[piece?.itemId ?? 0];
    return row?.[ItemCol.subKind] !== NO_STARS && !!cm.upStar[row?.[ItemCol.slot] ?? 0];
  }

  /** The list with which washing opens: where there is something to wash. */
  getXiLianPriorityPage(role = 1): number {
    const owner = byRole(role, gd.player, gd.hero);
    const inBag =
      !MAIN.some((slot) => this.isXiLianAble(owner.getEquipByPos(slot))) && gd.bag.equipList.some((one) => this.isXiLianAble(one));
    return inBag ? ForgeData.PAGE_INVENTORY : ForgeData.PAGE_EQUIPPED;
  }
  isXiLianAble(piece: Piece): boolean {
    return !!cm.xilian[piece?.itemId ?? 0];
  }
  isSoulForgeAble(piece: Piece): boolean {
    const row = cm.item[piece?.itemId ?? 0];
    return row?.[ItemCol.kind] === ItemKind.equipment && row[ItemCol.subKind] !== STAR_ARM && !!cm.lianhun[row[ItemCol.slot] ?? 0];
  }
  /** Whether the piece can become the base of a divine weapon. */
  isShenbingFlBase(piece: Piece): boolean {
    return !!piece && (cm.item[piece.itemId ?? 0]?.[ItemCol.rank] ?? 0) >= Number(cm.global[GlobalId.divineWeaponTier]?.value ?? 0);
  }
  getStarConfBySpec(itemId: number | undefined): StarRow | undefined {
    return Object.values(cm.star).find((row) => row?.itemid === itemId);
  }

  /** A bag record as a cell shows it: every field copied, lists too. */
  cloneEquip(record: Copied): BagEquipGridData {
    return this.copyEquip(new BagEquipGridData(), record);
  }
  copyEquip(target: BagEquipGridData, record: Copied): BagEquipGridData {
    for (const [name, value] of Object.entries(record)) Object.assign(target, { [name]: Array.isArray(value) ? [...value] : value });
    const config = record.config ?? cm.item[record.itemId ?? 0] ?? cm.item[record.mingWenId ?? 0];
    return assign(target, { config });
  }

  /** Whether a star arm can be fused into the piece. */
  isStarBuildBase(piece: Piece): boolean {
    return this.canTake(piece, Extra.starArm);
  }
  /** Whether the piece carries a star arm that can be taken off. */
  isStarDisassemble(piece: Piece): boolean {
    return extraOf(piece?.extraType, piece?.extraValue, Extra.starArm) > 0;
  }
  /** Whether the piece can take an enchant. */
  isAddMagicBase(piece: Piece): boolean {
    return this.canTake(piece, Extra.enchant);
  }
  /** Whether the piece carries an enchant. */
  isMohunEquip(piece: Piece): boolean {
    return extraOf(piece?.extraType, piece?.extraValue, Extra.enchant) > 0;
  }
  private canTake(piece: Piece, extra: number): boolean {
    const row = cm.item[piece?.itemId ?? 0];
    if (row?.[ItemCol.kind] !== ItemKind.equipment || row[ItemCol.subKind] === STAR_ARM) return false;
    const slot = row[ItemCol.slot] ?? 0;
    const fits = (slot >= 1 && slot <= 10) || (slot >= 408 && slot <= 413);
    return fits && !extraOf(piece?.extraType, piece?.extraValue, extra);
  }
}

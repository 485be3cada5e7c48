// Equipment families that arrive through the player's record, some of them for both roles, and the request to wear a piece.

import { alertDlgManager, cm, gd, ncm, net } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { ItemCol } from '../tables/items.ts';
import { Logic } from '../utils/Logic.ts';
import { SuitUtil } from '../utils/SuitUtil.ts';
import type { EquipGridData } from './items/EquipGridData.ts';
import type { ItemRecord } from './items/records.ts';
import { type Family, RoleData, type WornChange, type WornChanges, type WornList, type WornWire } from './RoleData.ts';

type Powered<T> = T & { fightPower: number };
type OwnerFamily = { [uid: string]: { equips: { [slot: number]: EquipGridData }; fightValue: number } };
type CardPiece = Pick<WornWire, 'itemId' | 'lid' | 'fromBean'>;

export abstract class PlayerEquipment extends RoleData {
  pomoEquipPower = 0;
  /** Magic seals are open: their pieces are offered for wearing. */
  mhIsAct = false;
  /** Levels that marrow washing takes off the need of main equipment. */
  xisuilv = 0;
  xisuisubnum = 0;
  /** Set by the star-strengthening window: units that a raise buys by itself. */
  autoBuyQStarNum = 0;

  /** What only members and the player's own head wear. */
  readonly equipIndex_3 = [401, 402, 406, 430];

  /** Warrior cards in use, by role and slot. */
  readonly CardEquipsAll: { [uid: string]: { equips: { [slot: number]: CardPiece } } } = {};

  protected setPomoPower(power: number): void {
    this.pomoEquipPower = power;
  }

  setZhuxianEquipInfo(msg: Powered<{ equipList: WornList }>): void {
    this.zxPower = msg.fightPower;
    this.putAll('fuxi', msg.equipList);
    this.sendNotif('fuxiWorn');
  }
  changeFuxiEquip(msg: Powered<{ equipChange: WornChanges }>): void {
    this.zxPower = msg.fightPower;
    this.completing(SuitUtil.ifFuxiSuit, () => this.putChanges('fuxi', msg.equipChange));
    this.sendNotif('fuxiWorn');
  }

  /** The eight trigrams. */
  get gossipsEquip(): { [slot: number]: EquipGridData } {
    return this.ofFamily('bagua');
  }
  initGossipsEquip(msg: { equipList: WornList }): void {
    this.putAll('bagua', msg.equipList);
  }
  changeGossipsEquip(msg: { equipChange: WornChanges }): void {
    this.completing(SuitUtil.ifBaguaSuit, () => this.putChanges('bagua', msg.equipChange));
    this.sendNotif('trigramsWorn');
  }
  /** The pieces of the bag that can be upgraded with each other. */
  getEightEquipFromBag(): ItemRecord[] {
    return gd.bag.equipList.filter(({ itemId }) => Logic.isTrigram(cm.item[itemId]?.[ItemCol.slot]));
  }

  setZhuZaiEquipInfo(msg: { equipList: WornList }): void {
    this.putAll('zhuzai', msg.equipList);
    this.sendNotif('zhuzaiWorn');
  }
  updateZhuZaiEquipInfo(msg: { equipChange: WornChanges }): void {
    this.completing(SuitUtil.ifZhuZaiSuit, () => this.putChanges('zhuzai', msg.equipChange));
    this.sendNotif('zhuzaiWorn');
  }

  // Zodiac, dragon patterns and god-slaying equipment of both roles: without an owner the player's.
  get zzEquipsAll(): OwnerFamily {
    return this.byOwner('shenxiao');
  }
  getZZEquip(list: WornList, uid = this.uid): void {
    this.roleOf(uid).putAll('shenxiao', list);
    this.sendNotif('zodiacWorn');
  }
  changeZZEquip(changes: WornChanges, uid = this.uid): void {
    this.completing(SuitUtil.ifShenxiaoSuit, () => this.roleOf(uid).putChanges('shenxiao', changes));
    this.sendNotif('zodiacWorn');
  }
  get lwEquipsAll(): OwnerFamily {
    return this.byOwner('longwen');
  }
  getLWEquip(list: WornList, uid = this.uid): void {
    this.roleOf(uid).putAll('longwen', list);
    this.sendNotif('dragonPatternsWorn');
  }
  changeLWEquip(changes: WornChanges, uid = this.uid): void {
    this.completing(SuitUtil.ifLongWenSuit, () => this.roleOf(uid).putChanges('longwen', changes));
    this.sendNotif('dragonPatternsWorn');
  }
  get shiShenEquipsAll(): OwnerFamily {
    return this.byOwner('shishen');
  }
  setShiShenEquip(list: WornList, uid = this.uid): void {
    this.roleOf(uid).putAll('shishen', list);
    this.sendNotif('thunderWorn');
  }
  changeShiShenEquip(change: WornChange | undefined, uid = this.uid): void {
    this.roleOf(uid).putChanges('shishen', [change]);
    this.sendNotif('thunderWorn');
  }
  private roleOf(uid: Long): RoleData {
    return uid.equals(this.uid) ? this : gd.hero;
  }
  private byOwner(family: Family): OwnerFamily {
    const all: OwnerFamily = {};
    for (const role of [gd.hero, this]) {
      const equips = role.ofFamily(family);
      const fightValue = Object.values(equips).reduce((sum, { config }) => sum + Logic.getAllPower(config), 0);
      all[role.uid.toString()] = { equips, fightValue };
    }
    return all;
  }

  setCardEquip(msg: { roleId: Long; equipList: readonly ((CardPiece & { index: number }) | undefined)[] }): void {
    const equips: { [slot: number]: CardPiece } = {};
    for (const piece of msg.equipList) if (piece?.itemId) equips[piece.index] = piece;
    this.CardEquipsAll[msg.roleId.toString()] = { equips };
    this.sendNotif('cardsInUse');
  }
  changeCardEquip(msg: { roleId: Long; equipIndex: number; changeEquip?: CardPiece }): void {
    this.CardEquipsAll[msg.roleId.toString()] ??= { equips: {} };
    const { equips } = this.CardEquipsAll[msg.roleId.toString()] as { equips: { [slot: number]: CardPiece } };
    if (msg.changeEquip?.itemId) equips[msg.equipIndex] = msg.changeEquip;
    else delete equips[msg.equipIndex];
    this.sendNotif('cardsInUse');
  }

  /** The piece tells who wears it. */
  updateEquipJingLianLv(msg: { index: number; lid: Long; level: number }): void {
    const worn = [this.equipInfo[msg.index], gd.hero.equipInfo[msg.index]];
    const piece = worn.find((one) => one?.lid?.equals(msg.lid));
    if (piece) piece.jingLianLevel = msg.level;
    this.sendNotif('pieceRefined', msg);
  }
  updataxisui(msg?: { xiSuiLevel: number; downLevel: number }): void {
    if (!msg) return;
    this.xisuilv = msg.xiSuiLevel;
    this.xisuisubnum = msg.downLevel;
  }

  /** Whether a worn piece of either role can get its next star now. */
  checkArmQstarUp(piece: Partial<EquipGridData>): boolean {
    const { level, most, next } = gd.forge.starsOf(piece);
    return !!next && level < most && Logic.checkCostItems(next.cost);
  }
  sameCareer(career: number | undefined, roleType: number): boolean {
    return !career || career === (roleType === 1 ? this : gd.hero).career;
  }
  /** Asks the server to wear a piece of the bag; a better piece may inherit what was built into the old one. */
  wearEquip(roleType: number, owner: Long, slot: number, lid: Long): void {
    const piece = gd.bag.bagDic[lid.toString()];
    if (!piece) return;
    if (!this.sameCareer(cm.item[piece.itemId]?.[ItemCol.career], roleType)) {
      ncm.err('职业不符合！');
      return;
    }
    const wear = (inherit: boolean) => {
      gd.bag.updatecck(lid);
      net.EquipModel.ins().wearFor(roleType, owner, slot, lid, inherit);
    };
    if (!this.checkEquipIschuancheng(roleType, slot, piece)) wear(false);
    else alertDlgManager.showAlert('是否快速传承神器装备和自然装备 ', '', ['取 消', '确 定'], (answer) => wear(answer === 'AGREE'));
  }
  /** Whether the new piece is better and can take over the star arm or enchant of the one that it replaces. */
  checkEquipIschuancheng(roleType: number, slot: number, piece: ItemRecord): boolean {
    const old = (roleType === 1 ? this : gd.hero).equipInfo[slot];
    if (!old) return false;
    const { extraType, extraValue } = old;
    const star = gd.bag.getStarArmId(extraType, extraValue) > 0 && gd.forge.isStarBuildBase(piece);
    const enchant = gd.bag.getMohunId(extraType, extraValue) > 0 && gd.forge.isAddMagicBase(piece);
    return (star || enchant) && Logic.barePower(piece) > Logic.barePower(old);
  }
}

// What the own character and the hero companion have in common: identity, growth, attributes and what they wear.
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import type { Read } from '../net/fields.ts';
import { Long } from '../net/Long.ts';
import type { Payload } from '../net/module.ts';
import type { worn } from '../net/modules/items.ts';
import type { Role } from '../net/modules/role.ts';
import { Logic } from '../utils/Logic.ts';
import { pairs } from '../utils/packed.ts';
import { SuitUtil } from '../utils/SuitUtil.ts';
import { DataBase } from './DataBase.ts';
import { EquipGridData } from './items/EquipGridData.ts';

/** Player and hero tell the same events by different ids. */
type Notes = {
  equip: 'worn' | 'heroWorn';
  godXuan: 'godXuanWorn' | 'heroGodXuanWorn';
  shenqi: 'artifactsWorn' | 'heroArtifactsWorn';
  pomo: 'pomoWorn' | 'heroPomoWorn';
  rein: 'rebirthPoints' | 'heroRebirthPoints';
  reinRose: 'playerRebirth' | 'heroRebirth';
};
/** Whose messages fill a slot. A family's full list empties the slots that it no longer names. */
export type Family =
  | 'main'
  | 'godXuan'
  | 'shenqi'
  | 'pomo'
  | 'peishi'
  | 'fuxi'
  | 'bagua'
  | 'zhuzai'
  | 'shenxiao'
  | 'longwen'
  | 'shishen'
  | 'awake'
  | 'lianhun'
  | 'lingbao';

/** A worn piece as the messages bring it; each family leaves out some fields. */
export type WornWire = Partial<Read<typeof worn>> & { index: number; itemId: number; uniqueId?: Long; extraValue?: number[] };
export type WornChange = { equipIndex: number; changeEquip?: WornWire | undefined };
export type WornList = readonly (WornWire | undefined)[];
export type WornChanges = readonly (WornChange | undefined)[];

export type ShownBuff = { buffId: number; id: number /** Server second at which it is ready again. */; cdTime?: number };
type AttributeLists = { attributeType: readonly number[]; attributeValue: readonly Long[] };
type Levels = { [key: number]: number };

export abstract class RoleData extends DataBase<'player' | 'hero'> {
  /** 1 the player, 2 the hero. */
  protected abstract readonly heroType: 1 | 2;
  protected abstract readonly notes: Notes;

  /** Zero until it is known, the hero's until there is one. */
  uid = Long.Zero;
  career = 0;
  sex = 0;
  level = 0;
  exp = Long.Zero;
  power = 0;
  attribute: { [id: number]: number } = {};
  hpMax = 0;
  mp = 0;
  mpMax = 0;
  /** Milliseconds between two ordinary attacks. */
  attIntval = 400;

  /** The row of `cm.rein`, and its rebirth level. */
  reinId = 0;
  reinLevel = 0;
  /** The rebirth points; in costs they stand for item 11. */
  curRepair = 0;
  reinPower = 0;
  vipLevel = 0;

  titleId = 0;
  fashionId = 0;
  fashionWing = 0;
  weaponId = 0;
  footId = 0;
  huiJiId = 0;
  zuoqiId = 0;
  wingId = 0;

  /** War spirits and their talents: group → level. */
  zhanlingDic: Levels = {};
  zhanlingTfDic: Levels = {};
  /** Buffs shown at the top of the screen, and the server seconds at which they are ready again. */
  spBuff: { [buffId: number]: ShownBuff } = {};
  spBuffCd: Levels = {};

  /** What is worn, by server slot; an empty slot has no entry. */
  equipInfo: { [slot: number]: EquipGridData } = {};
  equipBasePower = 0;
  zxPower = 0;
  shenqiEquipPower = 0;
  private readonly families: { [slot: number]: Family } = {};

  /** Server slots of the character window's lists; a gap is a place without a slot. */
  readonly equipIndex_6 = [undefined, 8, undefined, 403, 3, 10, 2, 9];
  readonly equipIndex_4 = [404, 7, 6, 405];
  /** The wardrobe's weapon and clothes. */
  readonly equipIndex_2 = [61, 62];

  getEquipByPos(slot: number): EquipGridData | undefined {
    return this.equipInfo[slot];
  }

  /** Stores one attribute and returns by how much it rose. */
  changePropoty(id: number, value: number): number {
    const gain = value - (this.attribute[id] ?? 0);
    this.attribute[id] = value;
    if (id === 1) this.hpMax = value;
    else if (id === 36) this.mpMax = value;
    else if (id === 11) this.attIntval = 1e6 / (value + 1000);
    return gain;
  }
  /** All attributes: parallel lists of ids and values. */
  setBasicAttribute(attr: AttributeLists): void {
    this.attribute = {};
    this.changeAttributes(attr);
  }
  /** Those that changed, with the gain of each. */
  protected changeAttributes(attr: AttributeLists): [id: number, gain: number][] {
    return attr.attributeType.map((id, i) => [id, this.changePropoty(id, attr.attributeValue[i]?.toNumber() ?? 0)]);
  }

  updateReinInfo(msg: Payload<typeof Role, 8005>): void {
    const rose = this.reinId < msg.cfgId;
    // The last star of one level is followed by the next level.
    const isReborn = msg.cfgId === this.reinId + 1 && cm.rein[msg.cfgId]?.pointLevel === 0;
    this.curRepair = msg.reinNum;
    this.reinPower = msg.fightValue;
    this.reinId = msg.cfgId;
    this.reinLevel = cm.rein[msg.cfgId]?.reinLevel ?? this.reinLevel;
    if (rose) {
      this.sendNotif(this.notes.reinRose);
      this.sendNotif('rebirth');
      this.sendNotif('gatesChanged');
      gd.player.sendNotif('functionsOpened');
    }
    this.sendNotif(this.notes.rein);
    if (isReborn) gd.player.sendNotif('reborn', this.heroType);
  }

  /** The main equipment when the list names a main slot; pieces of other families may also come alone. */
  setEquipInfo(list: WornList): void {
    this.putAll('main', list, !list.some((piece) => piece && piece.index <= 10));
    this.sendNotif(this.notes.equip);
    this.tellLook();
  }
  changeEquip(changes: WornChanges): void {
    this.putPaired('main', changes);
    this.sendNotif(this.notes.equip, changes);
    this.tellLook();
  }

  setGodXuanEquipInfo(list: WornList): void {
    this.putAll('godXuan', list);
    this.sendNotif(this.notes.godXuan, list);
  }
  changeGodXuanEquip(msg: { equipChange: WornChanges }): void {
    this.putPaired('godXuan', msg.equipChange);
    this.sendNotif(this.notes.godXuan, msg);
    this.tellLook();
  }

  setShenQiEquip(msg: { fightPower: number; equipList: WornList }): void {
    this.shenqiEquipPower = msg.fightPower;
    this.putAll('shenqi', msg.equipList);
    this.sendNotif(this.notes.shenqi);
  }
  changeShenQiEquip(msg: { fightPower: number; equipChange: WornChanges }): void {
    this.shenqiEquipPower = msg.fightPower;
    this.putChanges('shenqi', msg.equipChange);
    this.sendNotif(this.notes.shenqi);
  }

  protected abstract setPomoPower(power: number): void;
  setPomoEquip(msg: { fightPower: number; equipList: WornList }): void {
    this.setPomoPower(msg.fightPower);
    this.putAll('pomo', msg.equipList);
    this.sendNotif(this.notes.pomo);
  }
  changePomoEquip(msg: { fightPower: number; equipChange: WornChanges }): void {
    this.setPomoPower(msg.fightPower);
    this.putChanges('pomo', msg.equipChange);
    this.sendNotif(this.notes.pomo);
  }

  updateQStarNum(msg: { index: number; itemStarBean?: { level: number } }): void {
    const piece = this.equipInfo[msg.index];
    if (piece) piece.itemStarBean = msg.itemStarBean;
    this.sendNotif('pieceStars', msg);
  }

  /** Whether the slot's next nirvana level is open and its cost in the bag. */
  checkArmNiepanUp(piece: { index: number }): boolean {
    const hero = this.heroType === 2;
    const level = (hero ? gd.niepan.heroNiePanDic : gd.niepan.NiePanDic)[piece.index]?.level ?? 0;
    const row = cm.niepan[piece.index]?.[level + 1];
    const condition = row && cm.conditions[Number(hero ? row.condition1 : row.condition)];
    if (!row || !condition || !Logic.checkACondition(condition)) return false;
    return pairs(hero ? row.heroCost : row.itemid).every(([item, count]) => gd.bag.getCount(item, { merge: true }) >= count);
  }

  /** The pieces of one family by slot. */
  ofFamily(family: Family): { [slot: number]: EquipGridData } {
    return Object.fromEntries(Object.entries(this.equipInfo).filter(([slot]) => this.families[Number(slot)] === family));
  }
  /** Puts a piece into a slot, or empties it: without a piece, with item id 0, or with an item that has no row. */
  put(family: Family, slot: number, piece?: WornWire): void {
    const config = piece && cm.item[piece.itemId];
    if (!piece || !config) {
      if (piece?.itemId) console.error(`slot ${slot} holds item ${piece.itemId}, which has no row`);
      delete this.equipInfo[slot];
      return;
    }
    this.families[slot] = family;
    this.equipInfo[slot] ??= new EquipGridData();
    assign(this.equipInfo[slot], {
      index: slot,
      clientIndex: EquipGridData.getClientIndexByServerIndex(slot),
      config,
      heroType: this.heroType,
      lid: piece.lid ?? piece.uniqueId,
      itemId: piece.itemId,
      time: piece.time,
      bind: piece.bind,
      improveLevel: piece.improveLevel,
      extraType: piece.extraType,
      extraValue: piece.extraVlaue ?? piece.extraValue,
      fromBean: piece.fromBean,
      bestAttBean: piece.bestAttBean,
      jiPinBean: piece.jiPinBean,
      itemStarBean: piece.itemStarBean,
      healStoneBean: piece.healStoneBean,
      jingLianLevel: piece.jingLianLevel,
      refineSoulLevel: piece.refineSoulLevel,
      mingWenListBean: piece.mingWenListBean,
    });
  }
  putAll(family: Family, list: WornList, onlyNamed = false): void {
    const named = new Set(list.map((piece) => piece?.index));
    for (const slot of Object.keys(this.equipInfo).map(Number))
      if (!onlyNamed && this.families[slot] === family && !named.has(slot)) delete this.equipInfo[slot];
    for (const piece of list) if (piece) this.put(family, piece.index, piece);
  }
  putChanges(family: Family, changes: WornChanges): void {
    for (const change of changes) if (change) this.put(family, change.equipIndex, change.changeEquip);
  }
  /** Of families in which two pieces make a suit. */
  private putPaired(family: Family, changes: WornChanges): void {
    for (const change of changes) {
      if (!change) continue;
      const slot = change.equipIndex;
      const suited = () => SuitUtil.ifSuit(slot, this.equipInfo[slot]?.lid, this.heroType === 2);
      this.completing(suited, () => this.put(family, slot, change.changeEquip));
    }
  }
  /** Plays the effect of a suit that the change completes. */
  completing(isSuit: () => boolean, change: () => void): void {
    const before = isSuit();
    change();
    if (!before && isSuit()) Logic.showSuitEff();
  }
  private tellLook(): void {
    this.sendNotif('look', { lid: this.uid, weaponId: this.equipInfo[1]?.itemId ?? 0, clothId: this.equipInfo[5]?.itemId ?? 0 });
  }
}

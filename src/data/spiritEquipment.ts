// Soul-refined equipment and spirit treasures: what is worn of them lies with the other worn pieces, too.
import { cm, gd } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { byRole } from '../utils/byRole.ts';
import { Logic } from '../utils/Logic.ts';
import { SuitUtil } from '../utils/SuitUtil.ts';
import { DataBase } from './DataBase.ts';
import { EquipGridData } from './items/EquipGridData.ts';
import type { WornChange, WornList, WornWire } from './RoleData.ts';

type Worn = { [slot: number]: EquipGridData | undefined };
const cellOf = (piece: WornWire): EquipGridData =>
  Object.assign(new EquipGridData(), piece, {
    clientIndex: EquipGridData.getClientIndexByServerIndex(piece.index),
    lid: piece.lid ?? piece.uniqueId,
    config: cm.item[piece.itemId],
  });

export class LianHunEquipVo {
  fightPower = 0;
  equips: Worn = {};
}
export class LianhunEquipData extends DataBase<'lianhunEq'> {
  roleData?: LianHunEquipVo;

  getEquip(): LianHunEquipVo {
    this.roleData ??= new LianHunEquipVo();
    return this.roleData;
  }
  setLianHunEquip(list: readonly { fightPower: number; equips: WornList }[]): void {
    for (const { fightPower, equips } of list) {
      const worn = equips.flatMap((piece) => (piece ? [[piece.index, cellOf(piece)]] : []));
      this.roleData = Object.assign(new LianHunEquipVo(), { fightPower, equips: Object.fromEntries(worn) });
      for (const piece of equips) if (piece) gd.player.put('lianhun', piece.index, piece);
    }
  }
  updateLianHunEquip(message: { type: number; fightPower: number; equipChange: WornChange }): void {
    const { equipIndex: slot, changeEquip: piece } = message.equipChange;
    const own = this.getEquip();
    own.fightPower = message.fightPower;
    const before = SuitUtil.ifLianhunSuit(slot);
    own.equips[slot] = piece && cellOf(piece);
    if (message.type === 1) gd.player.put('lianhun', slot, piece);
    if (!before && SuitUtil.ifLianhunSuit(slot)) Logic.showSuitEff();
    this.sendNotif('soulForgingSlot', piece?.index);
  }
}

type Treasure = WornWire & { uniqueId: Long };
export class LingbaoData extends DataBase<'lingbao'> {
  /** By owner and slot; a slot that was emptied keeps its place. */
  mineLingbao: { [uid: string]: Worn } = {};

  putOnEquip(message: { lingBaoList?: readonly Treasure[]; heroLingBaoList?: readonly Treasure[] }): void {
    for (const [role, list] of [[gd.player, message.lingBaoList] as const, [gd.hero, message.heroLingBaoList] as const]) {
      if (!list) continue;
      this.mineLingbao[role.uid.toString()] = Object.fromEntries(list.map((piece) => [piece.index, cellOf(piece)]));
      role.putAll('lingbao', list);
    }
  }
  changeInfo({ objType, lingBaoBean: piece }: { objType: number; lingBaoBean: Treasure }): void {
    const role = byRole(objType === 1 ? 1 : 2, gd.player, gd.hero);
    this.mineLingbao[role.uid.toString()] ??= {};
    const own = this.mineLingbao[role.uid.toString()] as Worn;
    own[piece.index] = piece.itemId ? cellOf(piece) : undefined;
    role.put('lingbao', piece.index, piece);
    this.sendNotif('spiritTreasureSlot', piece.uniqueId.isZero() ? undefined : piece.index);
  }
}

type Spirit = { type: number; talentId: number; cId?: number; power?: number };
/** The new spirit treasures, one of each type. */
export class NLingbaoData extends DataBase<'nlingbao'> {
  allTypeData: { [type: number]: Spirit } = {};
  /** Talents by type. */
  allTypeTFId: { [type: number]: number } = {};
  /** The type that is shown. */
  curHHTyPe = 0;

  initLingbaoData({ spiInfoList, changeType }: { spiInfoList: readonly Spirit[]; changeType: number }): void {
    this.allTypeData = Object.fromEntries(spiInfoList.map((one) => [one.type, one]));
    this.allTypeTFId = Object.fromEntries(spiInfoList.map((one) => [one.type, one.talentId]));
    this.curHHTyPe = changeType;
    gd.angler.checkNLingBaoHint();
  }
  updataLingbaoData({ type, cId, fightPower }: { type: number; cId: number; fightPower: Long }): void {
    this.allTypeData[type] = { type, cId, talentId: this.allTypeTFId[type] ?? 0, power: fightPower.toNumber() };
    gd.angler.checkNLingBaoHint();
    this.sendNotif('newSpiritTreasures');
  }
}

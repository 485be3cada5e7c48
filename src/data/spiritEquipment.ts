// Soul-refined equipment and spirit treasures; what is worn of them lies with the other worn pieces.
import { gd } from '../globals.ts';
import type { Long } from '../net/Long.ts';
import { byRole } from '../utils/byRole.ts';
import { SuitUtil } from '../utils/SuitUtil.ts';
import { DataBase } from './DataBase.ts';
import type { EquipGridData } from './items/EquipGridData.ts';
import type { WornChange, WornList, WornWire } from './RoleData.ts';

export class LianhunEquipData extends DataBase<'lianhunEq'> {
  private fightPower = 0;

  /** Only the player has them. */
  getEquip(): { fightPower: number; equips: { [slot: number]: EquipGridData } } {
    return { fightPower: this.fightPower, equips: gd.player.ofFamily('lianhun') };
  }
  setLianHunEquip(list: readonly ({ fightPower: number; equips: WornList } | undefined)[]): void {
    const last = list.at(-1);
    if (!last) return;
    this.fightPower = last.fightPower;
    gd.player.putAll('lianhun', last.equips);
  }
  updateLianHunEquip({ type, fightPower, equipChange }: { type: number; fightPower: number; equipChange: WornChange }): void {
    if (type !== 1) return;
    const { equipIndex: slot, changeEquip: piece } = equipChange;
    this.fightPower = fightPower;
    gd.player.completing(
      () => SuitUtil.ifLianhunSuit(slot),
      () => gd.player.put('lianhun', slot, piece),
    );
    this.sendNotif('soulForgingSlot', piece?.itemId ? slot : undefined);
  }
}

type Treasure = WornWire & { uniqueId: Long };
type Treasures = readonly (Treasure | undefined)[];
export class LingbaoData extends DataBase<'lingbao'> {
  putOnEquip({ lingBaoList, heroLingBaoList }: { lingBaoList?: Treasures; heroLingBaoList?: Treasures }): void {
    if (lingBaoList) gd.player.putAll('lingbao', lingBaoList);
    if (heroLingBaoList) gd.hero.putAll('lingbao', heroLingBaoList);
  }
  changeInfo({ objType, lingBaoBean: piece }: { objType: number; lingBaoBean?: Treasure | undefined }): void {
    if (!piece) return;
    byRole(objType === 1 ? 1 : 2, gd.player, gd.hero).put('lingbao', piece.index, piece);
    this.sendNotif('spiritTreasureSlot', piece.uniqueId.isZero() ? undefined : piece.index);
  }
}

type Spirit = { type: number; talentId: number; cId?: number; power?: number };
/** The new spirit treasures, one of each type. Nothing fills this yet. */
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

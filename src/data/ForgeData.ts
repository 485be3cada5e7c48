// The forge: what can be built into a piece, and copies of records for item cells.
import { cm } from '../globals.ts';
import { ItemCol, ItemKind } from '../tables/items.ts';
import { DataBase } from './DataBase.ts';
import { BagEquipGridData, type GridData } from './items/GridData.ts';
import { Extra, extraOf } from './items/records.ts';
import { byIndex, type Seen } from './viewedRole.ts';

/** Records of bags; inscriptions name their item `mingWenId`. */
type Copied = Partial<Omit<GridData, 'from'>> & { mingWenId?: number };
type Piece = Pick<GridData, 'itemId' | 'extraType' | 'extraValue'> | undefined;
const STAR_ARM = 999;

export class ForgeData extends DataBase<'forge'> {
  /** What the player has strengthened, by slot. */
  mineStrength: { list: { [slot: number]: { level: number } | undefined } } = { list: {} };
  getStengthenLevel(slot: number): number {
    return this.mineStrength.list[slot]?.level ?? 0;
  }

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

  /** A bag record as a cell shows it: every field copied, lists too. */
  cloneEquip(record: Copied): BagEquipGridData {
    return this.copyEquip(new BagEquipGridData(), record);
  }
  copyEquip(target: BagEquipGridData, record: Copied): BagEquipGridData {
    for (const [name, value] of Object.entries(record)) Object.assign(target, { [name]: Array.isArray(value) ? [...value] : value });
    const config = record.config ?? cm.item[record.itemId ?? 0] ?? cm.item[record.mingWenId ?? 0];
    return Object.assign(target, { config });
  }

  /** Whether a star arm can be fused into the piece. */
  isStarBuildBase(piece: Piece): boolean {
    return this.canTake(piece, Extra.starArm);
  }
  /** Whether the piece can take an enchant. */
  isAddMagicBase(piece: Piece): boolean {
    return this.canTake(piece, Extra.enchant);
  }
  private canTake(piece: Piece, extra: number): boolean {
    const row = cm.item[piece?.itemId ?? 0];
    if (row?.[ItemCol.kind] !== ItemKind.equipment || row[ItemCol.subKind] === STAR_ARM) return false;
    const slot = row[ItemCol.slot] ?? 0;
    const fits = (slot >= 1 && slot <= 10) || (slot >= 408 && slot <= 413);
    return fits && !extraOf(piece?.extraType, piece?.extraValue, extra);
  }
}

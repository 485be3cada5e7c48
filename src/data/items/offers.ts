// Newly got things that the player may want at once: a better piece to wear, an item to use.
import { cm, gd } from '../../globals.ts';
import { ItemCol, ItemKind, type ItemRow } from '../../tables/items.ts';
import { GlobalId } from '../../tables/names/global.ts';
import { byRole } from '../../utils/byRole.ts';
import { CommonUtils } from '../../utils/CommonUtils.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import type { ItemRecord } from './records.ts';

/** A level range "lowest#highest" or nothing decides alone for items of this use type. */
const BY_LEVEL = 10;

/** Offers a new piece to whoever gains by it. */
export function checkEquipGet(row: ItemRow, record: ItemRecord, isNew: boolean): void {
  if (!isNew || row[ItemCol.kind] !== ItemKind.equipment) return;
  const slot = row[ItemCol.slot] ?? 0;
  const [gain, uid] = CommonUtils.judge7(record);
  if (!gain || !uid || Logic.conditionShenEquip(slot)) return;
  if (Logic.isShenBing(slot) && !CommonUtils.judge9(record)) return;
  const role = !Logic.isShenBing(slot) && uid.equals(gd.hero.uid) ? 2 : 1;
  if (!Logic.sameCareerByHeroType(row[ItemCol.career], role) || !Logic.sameSexByHeroType(row[ItemCol.sex], role)) return;
  gd.bag.wearPrompts.add(record, gain, byRole(role, gd.player, gd.hero).uid);
}

/** Offers a new item of the configured list for use. */
export function checkTip(row: ItemRow, record: ItemRecord, silent: boolean, count: number): void {
  if (silent || row[ItemCol.kind] !== ItemKind.item) return;
  if (!splitNum(cm.global[GlobalId.offeredItems]?.value, '#').includes(record.itemId)) return;
  const role = row[ItemCol.user] === 2 ? 2 : 1;
  const own = byRole(role, gd.player, gd.hero);
  if (own.level < (row[ItemCol.needLevel] ?? 0) || !Logic.sameCareerByHeroType(row[ItemCol.career], role)) return;
  const range = row[ItemCol.useParam]?.split(';')[0];
  const wanted = row[ItemCol.useType] === BY_LEVEL ? Logic.levelWithin(range) : Logic.itemConditon(row, role);
  if (wanted) gd.bag.usePrompts.add(record, count);
}

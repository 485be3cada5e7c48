// Wearing a piece of the bag: by whom, where, and whether the role may.
import { gd, ncm } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ItemCol, type ItemRow } from '../../tables/items.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import type { Piece } from '../../utils/rules/judging.ts';

/** Why the role may not wear it. */
function refusal(row: ItemRow, role: number, slot: number): string | undefined {
  const special = Logic.conditionShenEquip(slot);
  if (special) return special;
  return Logic.lackOfRole(row, role) ?? (Logic.sameSexByHeroType(row[ItemCol.sex], role) ? undefined : '性别不符');
}

export function wearEquip(row: ItemRow | undefined, lid: Long, piece: Piece): void {
  if (!row) return;
  const role = Logic.wearEquipHeroType(row, piece);
  const slot = Logic.checkSubType(row[ItemCol.slot] ?? 0, role);
  const refused = refusal(row, role, slot);
  if (refused) {
    ncm.err(refused);
    return;
  }
  gd.player.wearEquip(role, byRole(role, gd.player, gd.hero).uid, slot, lid);
  checkLink(row);
}
/** Where one looks at a piece that was just put on. */
export function checkLink(row: ItemRow | undefined): void {
  const link = row?.[ItemCol.linkAfterWearing];
  const [, uiType, , tab = 0] = splitNum(link, '#');
  if (uiType === UIType.character) gd.player.sendNotif('characterTab', tab);
  else if (link) Logic.checkLinkOpen2(link);
}

// Wearing a piece of the bag: by whom, where, and whether the role may.
import { alertDlgManager, gd, ncm } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ItemCol, type ItemRow } from '../../tables/items.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';
import { splitNum } from '../../utils/packed.ts';
import type { Piece } from '../../utils/rules/power.ts';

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
  const { uid, equipInfo } = byRole(role, gd.player, gd.hero);
  const wear = () => {
    gd.player.wearEquip(role, uid, slot, lid);
    checkLink(row);
  };
  const worn = equipInfo[slot]?.config;
  if (!worn || Logic.piecePower(gd.bag.bagDic[lid.toString()] ?? piece) >= Logic.wornPower(slot, role)) wear();
  else
    alertDlgManager.showAlert(`穿戴中的${worn[ItemCol.name]}更强，确定换下？`, '提示', undefined, (answer) => answer === 'AGREE' && wear());
}
/** Where one looks at a piece that was just put on. */
export function checkLink(row: ItemRow | undefined): void {
  const link = row?.[ItemCol.link];
  const [, uiType, , tab = 0] = splitNum(link, '#');
  if (uiType === UIType.character) gd.player.sendNotif('characterTab', tab);
  else if (link) Logic.checkLinkOpen2(link);
}

// What tempering a slot once more means for a role: its rows hold a column for the player and one for the hero.
import { itemMarkup } from '../../controls/itemName.ts';
import { cm, gd } from '../../globals.ts';
import type { RefinesRow } from '../../tables/forge.ts';
import { byRole } from '../../utils/byRole.ts';
import { Html } from '../../utils/Html.ts';
import { Logic } from '../../utils/Logic.ts';
import { pairs } from '../../utils/packed.ts';

const sideOf = (row: RefinesRow, role: number) => ({
  attribute: byRole(role, row.attribute, row.attribute1),
  cost: byRole(role, row.cost, row.cost1),
  /** Protects the level when it fails; some levels can't be protected. */
  charm: byRole(role, row.choiceCost, row.choiceCost1),
  isOpen: Logic.checkCondition(byRole(role, row.condition, row.condition1)),
  /** Told while it is not open. */
  asks: byRole(role, row.showCondition, row.showCondition1) ?? '',
  chance: row.chance,
});
export function temperingOf(slot: number, role: number) {
  const rows = cm.refines[slot];
  const level = gd.forge.refinesOf(role)[slot]?.level ?? 0;
  const [now, next] = [rows?.[level], rows?.[level + 1]];
  return { level, now: now && sideOf(now, role), next: next && sideOf(next, role) };
}
export function protection(charm: string): string {
  const [[itemId, count] = [0, 0]] = pairs(charm);
  return `消耗${Html.wrap(`${itemMarkup(itemId)}*${count}`, Logic.getCol(49), true)}保护不降级`;
}
/** The picture of a slot's place: rings and bracelets share theirs. */
export const pictureOf = (cindex: number, role: number): string => {
  const shared = { 5: 4, 7: 6 }[cindex] ?? cindex;
  return `forge_j${shared}${cindex === 404 && role === 2 ? '_1' : ''}`;
};

// How strong a piece is, and which of two paired slots it goes to.
import { cm, gd } from '../../globals.ts';
import { ItemCol, type ItemRow } from '../../tables/items.ts';
import { byRole } from '../byRole.ts';

type Rolled = { attributeType: readonly number[]; attributeValue: readonly number[] } | null | undefined;
/** Rings and bracelets are worn in pairs. */
export const PARTNER: Record<number, number> = { 2: 9, 3: 10 };

const scoreOf = (rolled: Rolled): number =>
  (rolled?.attributeType ?? []).reduce((sum, id, i) => sum + (rolled?.attributeValue[i] ?? 0) * (cm.attribute_score[id]?.score ?? 0), 0);
export const getAllPower = (row: ItemRow | undefined, best?: Rolled, top?: Rolled): number =>
  (row?.[ItemCol.power] ?? 0) + scoreOf(best) + scoreOf(top);

export function wornPower(slot: number, role: number): number {
  const piece = byRole(role, gd.player, gd.hero).equipInfo[slot];
  return getAllPower(piece?.config, piece?.bestAttBean, piece?.jiPinBean);
}
/** What a new piece has to beat: of a pair the weaker one. */
export function checkNbvalue(slot: number, role = 1): number {
  const partner = PARTNER[slot];
  return partner ? Math.min(wornPower(slot, role), wornPower(partner, role)) : wornPower(slot, role);
}
/** Where a new piece goes: the partner's place when the one worn here is the stronger. */
export function checkSubType(slot: number, role: number): number {
  const partner = PARTNER[slot];
  return partner && wornPower(slot, role) > wornPower(partner, role) ? partner : slot;
}

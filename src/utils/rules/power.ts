// How strong a piece is, and which of two paired slots it goes to.
import { cm, gd } from '../../globals.ts';
import type { ItemRow } from '../../tables/items.ts';
import { byRole } from '../byRole.ts';
import { PARTNER, powerOf, powerToBeat, type Rolled } from './better.ts';

export const getAllPower = (row: ItemRow | undefined, best?: Rolled, top?: Rolled): number => powerOf(cm.attribute_score, row, best, top);

export function wornPower(slot: number, role: number): number {
  const piece = byRole(role, gd.player, gd.hero).equipInfo[slot];
  return getAllPower(piece?.config, piece?.bestAttBean, piece?.jiPinBean);
}
/** What a new piece has to beat: of a pair the weaker one. */
export const checkNbvalue = (slot: number, role = 1): number => powerToBeat(slot, (one) => wornPower(one, role));
/** Where a new piece goes: the partner's place when the one worn here is the stronger. */
export function checkSubType(slot: number, role: number): number {
  const partner = PARTNER[slot];
  return partner && wornPower(slot, role) > wornPower(partner, role) ? partner : slot;
}

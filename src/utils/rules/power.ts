// How strong a piece is, and which of two paired slots it goes to.
import type { GridData } from '../../data/items/GridData.ts';
import { cm, gd } from '../../globals.ts';
import { ItemCol, type ItemRow, STAR_ARM } from '../../tables/items.ts';
import { byRole } from '../byRole.ts';
import { PARTNER, powerOf, powerToBeat, type Rolled } from './better.ts';
import { handedOn, type Improvable, improvedPower } from './improved.ts';

export const getAllPower = (row: ItemRow | undefined, best?: Rolled, top?: Rolled): number => powerOf(cm.attribute_score, row, best, top);

export type Piece = Pick<GridData, 'itemId' | 'bestAttBean' | 'jiPinBean'> & Improvable;
/** Without what was built into it: most of that can go over to another piece. */
export const barePower = (piece: Piece | undefined): number =>
  getAllPower(cm.item[piece?.itemId ?? 0], piece?.bestAttBean, piece?.jiPinBean);
export function piecePower(piece: Piece | undefined): number {
  const row = cm.item[piece?.itemId ?? 0];
  return piece && row ? barePower(piece) + improvedPower(cm, row, piece) : 0;
}
/** Once what the forge gave to another piece is handed on to it. */
export function heirPower(piece: Piece, old: Piece | undefined): number {
  const inherits = old && cm.item[piece.itemId ?? 0]?.[ItemCol.subKind] !== STAR_ARM;
  return piecePower(inherits ? { ...piece, ...handedOn(old) } : piece);
}
/** The same of the worn piece whose place it takes. */
export const heirPowerFor = (piece: Piece, role: number): number =>
  heirPower(piece, byRole(role, gd.player, gd.hero).equipInfo[checkSubType(cm.item[piece.itemId ?? 0]?.[ItemCol.slot] ?? 0, role)]);
export const wornPower = (slot: number, role: number): number => piecePower(byRole(role, gd.player, gd.hero).equipInfo[slot]);
/** What a new piece has to beat: of a pair the weaker one. */
export const checkNbvalue = (slot: number, role = 1): number => powerToBeat(slot, (one) => wornPower(one, role));
/** Where a new piece goes: the partner's place when the one worn here is the stronger. */
export function checkSubType(slot: number, role: number): number {
  const partner = PARTNER[slot];
  return partner && wornPower(slot, role) > wornPower(partner, role) ? partner : slot;
}

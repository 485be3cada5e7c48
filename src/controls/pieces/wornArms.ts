// The worn pieces that something can be built into.
import { cm, gd } from '../../globals.ts';
import { ItemCol, Slot } from '../../tables/items.ts';
import { byRole } from '../../utils/byRole.ts';
import { ownPiece } from '../worn.ts';
import type { Piece } from './PieceRow.ts';

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, i) => from + i);
export const LOOKED_AT = [...range(1, 10), ...range(41, 44), ...range(408, 413)];
/** Worn pieces that are looked at, in this order. */
export const ARM_SLOTS = [...LOOKED_AT, Slot.formation, 406];
export const slotOf = ({ config, itemId }: Piece) => (config ?? cm.item[itemId ?? 0])?.[ItemCol.slot] ?? 0;
export const wornArms = (role: number, fits: (piece: Piece) => boolean, slots: readonly number[] = ARM_SLOTS): Piece[] => {
  const { equipInfo } = byRole(role, gd.player, gd.hero);
  return slots.filter((slot) => equipInfo[slot] && fits(equipInfo[slot])).map((slot) => ownPiece(slot, role));
};

// What cells of worn equipment show: own pieces, those of a viewed player, and empty slots, which keep their place.
import { EquipGridData } from '../data/items/EquipGridData.ts';
import type { GridData } from '../data/items/GridData.ts';
import { cm, gd } from '../globals.ts';
import { byRole } from '../utils/byRole.ts';

/** Whose piece a cell shows, by its `from`: of the own or a viewed player (1) or hero (2). */
export const wearer = (own: boolean, role: number): number => byRole(role, own ? 8 : 0, own ? 9 : 1);
/** Who asks for the tooltip of a piece, by its `from`. */
export const ASKS: Record<number, number> = { 8: 2, 9: 3, 0: 5, 1: 6 };

/** A copy: the marks of a cell stay out of what is kept about the piece. */
function cell(piece: Partial<GridData> | undefined, index: number, from: number, heroType: number): EquipGridData {
  const shown = Object.assign(new EquipGridData(), piece, { index, from, heroType });
  if (!piece?.itemId) return Object.assign(shown, { isNull: true });
  const { extraType, extraValue } = piece;
  return Object.assign(shown, {
    config: cm.item[piece.itemId],
    starArm: gd.bag.getStarArmId(extraType, extraValue),
    mohun: gd.bag.getMohunId(extraType, extraValue),
  });
}
/** What the player (1) or the hero (2) wears in a slot. */
export const ownPiece = (slot: number, role: number): EquipGridData =>
  cell(byRole(role, gd.player, gd.hero).equipInfo[slot], slot, wearer(true, role), role);
/** What a viewed player (1) or hero (2) wears in a slot. */
export const viewedPiece = (slot: number, role: number): EquipGridData =>
  cell(byRole(role, gd.player.otherPlayerEquip, gd.hero.otherHeroEquip)?.[slot], slot, wearer(false, role), role);
/** Of the own role, or of the one that is looked at. */
export const wornPiece = (own: boolean, slot: number, role: number): EquipGridData => (own ? ownPiece : viewedPiece)(slot, role);

// What cells of worn equipment show: own pieces, those of a viewed player, and empty slots, which keep their place.
import { EquipGridData } from '../data/items/EquipGridData.ts';
import type { GridData } from '../data/items/GridData.ts';
import { assign } from '../engine/assign.ts';
import { cm, gd } from '../globals.ts';
import { byRole } from '../utils/byRole.ts';

/** Worn one over the other on the head: whoever looks at one sees those over it, too. */
export const HEAD: readonly number[] = [4, 406, 401];

/** Who wears what a cell shows: the cell's `from`, where other lists have numbers of their own. */
export const WornBy = { nobody: -1, viewedPlayer: 0, viewedHero: 1, player: 8, hero: 9 } as const;
/** Who asks for a tooltip, which is another matter: the tooltip's `from`. */
export const From = { nobody: -1, bag: 1, player: 2, hero: 3, viewedPlayer: 5, viewedHero: 6, inheritance: 17, compare: 22 } as const;

/** Who asks for the tooltip of a worn piece, by the `from` of its cell. */
export const ASKS: Record<number, number> = {
  [WornBy.player]: From.player,
  [WornBy.hero]: From.hero,
  [WornBy.viewedPlayer]: From.viewedPlayer,
  [WornBy.viewedHero]: From.viewedHero,
};
/** And the way back. */
export const wearerFor = (asks: number): number =>
  Object.values(WornBy).find((by) => ASKS[by] === asks) ?? (asks === From.inheritance ? WornBy.player : WornBy.nobody);

const wearer = (own: boolean, role: number): number =>
  own ? byRole(role, WornBy.player, WornBy.hero) : byRole(role, WornBy.viewedPlayer, WornBy.viewedHero);

/** A copy: the marks of a cell stay out of what is kept about the piece. */
function cell(piece: Partial<GridData> | undefined, index: number, from: number, heroType: number): EquipGridData {
  const shown = Object.assign(new EquipGridData(), piece, { index, from, heroType });
  if (!piece?.itemId) return assign(shown, { isNull: true });
  const { extraType, extraValue } = piece;
  return assign(shown, {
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

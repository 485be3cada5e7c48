// What the tooltip of an item knows of it: whose it is, where it sits, and what was built into it.
import { From } from '../controls/worn.ts';
import type { GridData } from '../data/items/GridData.ts';
import { cm, gd } from '../globals.ts';
import { ItemCol, type ItemRow, type MohunRow, type StarRow } from '../tables/items.ts';
import { byRole } from '../utils/byRole.ts';

export type Piece = {
  data: Partial<GridData>;
  row: ItemRow;
  from: number;
  /** The slot that it is made for, and the one where it is worn. */
  slot: number;
  place: number;
  /** 1 the player's, 2 the hero's, also of others. */
  role: number;
  /** That for which it is made, else its wearer's. */
  career: number;
  star?: StarRow | undefined;
  enchant?: MohunRow | undefined;
  /** Levels of the place. */
  strength: number;
  nirvana: number;
};

const HERO_ONLY = 2;
export const isHeroOnly = (row: ItemRow): boolean => row[ItemCol.user] === HERO_ONLY;

/** The viewed player's strengthening levels come in this order of places. */
const STRENGTH_ORDER = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 404, 405];
function strengthAt(from: number, place: number): number {
  if (from === From.player || from === From.inheritance) return gd.forge.getStengthenLevel(place);
  return from === From.viewedPlayer ? (gd.player.otherPlayer?.strengthList?.[STRENGTH_ORDER.indexOf(place)] ?? 0) : 0;
}
function nirvanaAt(from: number, place: number): number {
  const { NiePanDic, heroNiePanDic, otherNiePanDic, otherHeroNiePanDic } = gd.niepan;
  const levels = { 2: NiePanDic, 17: NiePanDic, 3: heroNiePanDic, 5: otherNiePanDic, 6: otherHeroNiePanDic }[from];
  return levels?.[place]?.level ?? 0;
}

export function pieceOf(data: Partial<GridData>, from: number = From.nobody): Piece | null {
  const row = data.config ?? cm.item[data.itemId ?? 0];
  if (!row) return null;
  const slot = row[ItemCol.slot] ?? 0;
  const place = data.index || slot;
  const role = from === From.hero || from === From.viewedHero || (from === From.bag && isHeroOnly(row)) ? 2 : 1;
  const { otherPlayer } = gd.player;
  const viewed = { 5: otherPlayer, 6: gd.hero.otherHero }[from];
  return {
    data,
    row,
    from,
    slot,
    place,
    role,
    career: row[ItemCol.career] || row[ItemCol.attributeCareer] || (viewed ?? byRole(role, gd.player, gd.hero)).career,
    star: cm.star[data.starArm || gd.bag.getStarArmId(data.extraType, data.extraValue)],
    enchant: cm.mohun[data.mohun || gd.bag.getMohunId(data.extraType, data.extraValue)],
    strength: strengthAt(from, place),
    nirvana: nirvanaAt(from, place),
  };
}

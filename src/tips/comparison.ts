// Which worn piece one of the bag is compared with.
import { ownPiece } from '../controls/worn.ts';
import type { EquipGridData } from '../data/items/EquipGridData.ts';
import { gd } from '../globals.ts';
import { ItemCol } from '../tables/items.ts';
import { Logic } from '../utils/Logic.ts';
import { PARTNER } from '../utils/rules/better.ts';
import { isHeroOnly, type Piece } from './piece.ts';

/** The hero would wear it, or is the only one who can. */
function isForHero({ row, data }: Piece): boolean {
  if (row[ItemCol.user]) return isHeroOnly(row);
  if (!Logic.haveHero()) return false;
  if (Logic.wearEquipHeroType(row, { ...data, itemId: row[ItemCol.id] }) === 2) return true;
  return gd.hero.career !== gd.player.career && row[ItemCol.career] === gd.hero.career;
}

/** Of rings and bracelets the weaker one; none while one of the pair is missing. */
export function wornInstead(piece: Piece): EquipGridData | undefined {
  const { slot } = piece;
  const role = isForHero(piece) ? 2 : 1;
  const worn = ownPiece(slot, role);
  const partner = PARTNER[slot] ? ownPiece(PARTNER[slot], role) : null;
  if (worn.isNull || partner?.isNull) return undefined;
  return partner && Logic.checkSubType(slot, role) === partner.index ? partner : worn;
}

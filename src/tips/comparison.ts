// Which worn piece one of the bag is compared with.
import { ownPiece } from '../controls/worn.ts';
import type { EquipGridData } from '../data/items/EquipGridData.ts';
import { gd } from '../globals.ts';
import { ItemCol, type ItemRow } from '../tables/items.ts';
import { Logic } from '../utils/Logic.ts';
import { PARTNER } from '../utils/rules/better.ts';
import { isHeroOnly, type Piece } from './piece.ts';

const powerAt = (slot: number, role: number): number | undefined =>
  (role === 2 ? gd.hero : gd.player).equipInfo[slot]?.config?.[ItemCol.power];

/** It is for the hero alone, fits only the hero, or gains only the hero something. */
function isForHero(row: ItemRow, slot: number): boolean {
  if (row[ItemCol.user]) return isHeroOnly(row);
  if (!Logic.haveHero()) return false;
  const { player, hero } = gd;
  if (hero.sex !== player.sex) {
    if (row[ItemCol.sex] === hero.sex) return true;
  } else if (hero.career !== player.career && [row[ItemCol.career], row[ItemCol.attributeCareer]].includes(hero.career)) return true;
  const [power, own, heros] = [row[ItemCol.power], powerAt(slot, 1), powerAt(slot, 2)];
  return !!power && own !== undefined && heros !== undefined && power <= own && power > heros;
}

/** Of rings and bracelets the weaker one; none while one of the pair is missing. */
export function wornInstead({ row, slot }: Piece): EquipGridData | undefined {
  const role = isForHero(row, slot) ? 2 : 1;
  const worn = ownPiece(slot, role);
  const partner = PARTNER[slot] ? ownPiece(PARTNER[slot], role) : null;
  if (worn.isNull || partner?.isNull) return undefined;
  const weaker = partner && (powerAt(slot, role) ?? 0) > (powerAt(partner.index ?? 0, role) ?? 0);
  return weaker ? partner : worn;
}

// Materials of divine treasures, divine weapons, sacred beasts and soul pets, and a few pieces of each.
import { beastPieceId } from '../../roles/beasts.ts';
import { fragmentId, weaponId, weaponItem } from '../../roles/weapons.ts';
import { BEAST_BLOOD, BEAST_SOUL, METAL, PET_FOOD, TREASURE_SAND, WEAPON_SOUL } from '../../tables/item/divine.ts';
import type { Piece } from '../firstBag.ts';

const weapon = (kind: number, recipe: number, degree: number, special: number): Piece => [
  weaponItem(kind),
  1,
  { extraType: [6, 7, 8], extraValue: [weaponId(kind, recipe), degree, special] },
];
export const brings: readonly Piece[] = [
  ...[TREASURE_SAND, BEAST_BLOOD, BEAST_SOUL, METAL, WEAPON_SOUL, PET_FOOD].map((id): Piece => [id, 300]),
  [beastPieceId(176)],
  weapon(1, 1, 3200, 1),
  weapon(2, 2, 10_000, 4),
  [fragmentId(1, 1), 5],
  [fragmentId(2, 1), 4],
];

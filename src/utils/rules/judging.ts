// Whether a piece of equipment is better than what is worn, and for whom.
import { cm, gd, uim } from '../../globals.ts';
import type { Long } from '../../net/Long.ts';
import { ItemCol, ItemKind, type ItemRow } from '../../tables/items.ts';
import { UIType } from '../../ui/uiTypes.ts';
import { byRole } from '../byRole.ts';
import { checkNbvalue, checkSubType, type Piece, piecePower } from './power.ts';
import { itemConditon, sameCareerByHeroType, sameItemUseByHeroType, sameSexByHeroType } from './roles.ts';
import { isShenBing } from './slots.ts';

/** The character window stands open on the hero. */
export const heroChosen = (): boolean => (uim.getUI(UIType.character) as { heroRadioIndex?: number } | undefined)?.heroRadioIndex === 2;

/**
 * The gain in power and whose it is; the role that the character window shows comes first.
 * A piece with the attributes of one career gains nothing for another.
 */
export function judge7(piece: Piece, powerFor = (_role: number): number => piecePower(piece)): [gain?: number | undefined, uid?: Long] {
  const row = cm.item[piece.itemId ?? 0];
  if (row?.[ItemCol.kind] !== ItemKind.equipment) return [];
  const better = (heroChosen() ? [2, 1] : [1, 2])
    .filter((role) => canWear(row, role))
    .map((role) => ({ role, uid: byRole(role, gd.player, gd.hero).uid, gain: powerFor(role) - checkNbvalue(row[ItemCol.slot] ?? 0, role) }))
    .filter(({ gain }) => gain > 0);
  const fitting = better.find(({ role }) => sameCareerByHeroType(row[ItemCol.attributeCareer], role));
  return better[0] ? [fitting?.gain, (fitting ?? better[0]).uid] : [];
}
export const canWear = (row: ItemRow, role: number): boolean =>
  sameCareerByHeroType(row[ItemCol.career], role) &&
  sameSexByHeroType(row[ItemCol.sex], role) &&
  sameItemUseByHeroType(row[ItemCol.user], role) &&
  itemConditon(row, role);

/** The place for a new ring or bracelet: where the weaker one is. */
export const judge8 = (itemId: number, role = 1): number => checkSubType(cm.item[itemId]?.[ItemCol.slot] ?? 0, role);

/** Whether a divine weapon beats the player's. */
export function judge9(piece: Piece): boolean {
  const row = cm.item[piece.itemId ?? 0];
  return !!row && isShenBing(row[ItemCol.slot]) && piecePower(piece) > checkNbvalue(row[ItemCol.slot] ?? 0);
}

/** The role that wears a piece: whom it is made for, else who gains by it, else the only one of its sex. */
export function wearEquipHeroType(row: ItemRow | undefined, piece: Piece): number {
  if (!row) return heroChosen() ? 2 : 1;
  const user = row[ItemCol.user];
  if (user) return user;
  const [gain, uid] = judge7(piece);
  if (gain && uid) return uid.equals(gd.player.uid) ? 1 : 2;
  return gd.hero.sex !== gd.player.sex && gd.hero.sex === row[ItemCol.sex] ? 2 : 1;
}

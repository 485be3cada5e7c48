// Which model is drawn for what a role wears. Model fields hold one id, or "male/female".
import { cm, gd } from '../../globals.ts';
import { ItemCol, Slot } from '../../tables/items.ts';
import { splitNum } from '../packed.ts';

const FEMALE = 2;
const MOUNT_TITLE = 9;
/** A whole-body cloth covers weapon and hat. */
const WHOLE_BODY = 2;

export function getModleBySex(sex: number, model: string | undefined): number {
  const [male = 0, female = male] = splitNum(model, '/');
  return sex === FEMALE ? female : male;
}
/** The plain hat of a career: 9101 to 9106, men first. */
export const getHatModel = (career: number, sex: number): number => 9099 + 2 * career + (sex === FEMALE ? 1 : 0);

/** `part`: 0 clothes, 1 weapon, 2 and 4 second weapon, 3 hat, 5 ornament, 6 formation. `titleId` is a cloth or weapon of the wardrobe. */
export function getEquipId(sex: number, itemId: number | undefined, part = 0, titleId = 0, career = 0): number {
  const title = cm.title[titleId];
  const row = cm.item[itemId ?? 0];
  if (title && (row?.[ItemCol.slot] !== Slot.mount || title.type === MOUNT_TITLE)) return getModleBySex(sex, title.model);
  if (itemId) return getModleBySex(sex, row?.[ItemCol.model]);
  if (part === 3) return getHatModel(career, sex);
  return part ? 0 : sex === FEMALE ? 9004 : 9003;
}
export const showWeapon = (titleId: number): boolean => cm.title[titleId]?.roles !== WHOLE_BODY;
export const showHead = showWeapon;

/** The glow of a weapon or the wings of a cloth, 0 when it has none. */
export const getEquipEffectId = (sex: number, _itemId: number | undefined, titleId: number): number =>
  getModleBySex(sex, cm.title[titleId]?.effect);
export const getEquipEffectId2 = (sex: number, titleId: number): number => getModleBySex(sex, cm.title[titleId]?.sceneEffect);
/** A wing of the wardrobe goes before the role's own. */
export const getWingId = (ringId: number, titleId = 0): number => Number(cm.title[titleId]?.model ?? cm.ring[ringId]?.model ?? 0);

/** What is drawn for a worn piece: the star arm fused into it, else itself. */
export function getStarItemIdByEquip(piece: { itemId?: number; extraType?: number[]; extraValue?: number[] } | undefined): number {
  const star = gd.bag.getStarArmId(piece?.extraType, piece?.extraValue);
  return cm.star[star]?.itemid || piece?.itemId || 0;
}

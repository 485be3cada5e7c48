// How a role would look in something of the wardrobe.
import { title_type } from '../../data/FameData.ts';
import { gd } from '../../globals.ts';
import type { TitleRow } from '../../tables/items.ts';
import { byRole } from '../../utils/byRole.ts';
import { Logic } from '../../utils/Logic.ts';

const SCALE = 1.44;
type Worn = [
  sex: number,
  weapon: number,
  cloth: number,
  shield: number,
  hat: number,
  ornament: number,
  look: number,
  arm: number,
  scale: number,
];

/** `look` and `arm` are the cloth and the weapon of the wardrobe; they hide what is worn below. */
export function wearing(role: number, look: number, arm: number): Worn {
  const { sex, equipInfo } = byRole(role, gd.player, gd.hero);
  const seen = (slot: number) => Logic.getStarItemIdByEquip(equipInfo[slot]);
  const plain = (slot: number) => equipInfo[slot]?.itemId ?? 0;
  return [sex, arm ? 0 : seen(1), look ? 0 : seen(5), plain(402), plain(401) || seen(4), plain(406), look, arm, SCALE];
}
export function dressFor(role: number, { id, type }: TitleRow): Worn {
  const { sex, equipInfo, fashionId, weaponId } = byRole(role, gd.player, gd.hero);
  const plain = (slot: number) => equipInfo[slot]?.itemId ?? 0;
  if (type === title_type.cloth) return wearing(role, id, weaponId);
  if (type === title_type.weapon) return wearing(role, fashionId, id);
  if (type === title_type.zuoqi) return [sex, plain(1), 0, 0, plain(401) || plain(4), plain(406), id, 0, SCALE];
  return wearing(role, fashionId, weaponId);
}

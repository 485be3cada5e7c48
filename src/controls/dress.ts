// How a role is dressed: the own player or hero, or one that is looked at.
import type { GridData } from '../data/items/GridData.ts';
import type { ViewedRole } from '../data/viewedRole.ts';
import { gd } from '../globals.ts';
import { byRole } from '../utils/byRole.ts';

type Worn = { readonly [slot: number]: Partial<GridData> | undefined };
export type Dress = {
  sex: number;
  /** By slot. */
  worn: Worn;
  /** What the wardrobe lays over clothes and weapon. */
  cloth: number;
  weapon: number;
  /** The row of `cm.ring`. */
  ring: number;
  /** It isn't there yet, and is shown in grey. */
  awaited?: boolean;
  swords: Parameters<typeof gd.jianzhen.getJuexingLevel>[0];
};

/** The own role, or the one that is looked at. */
export function dressOf(own: boolean, role: number): Dress {
  if (!own) {
    const { otherJianZhenIndexInfo, otherJianZhenHeroIndexInfo } = gd.jianzhen;
    const [seen, worn] = byRole(role, [gd.player.otherPlayer, gd.player.otherPlayerEquip], [gd.hero.otherHero, gd.hero.otherHeroEquip]);
    return seenDress(seen, worn, byRole(role, otherJianZhenIndexInfo, otherJianZhenHeroIndexInfo));
  }
  const { sex, equipInfo, fashionId, weaponId } = byRole(role, gd.player, gd.hero);
  const { illusionId } = byRole(role, gd.wing.roleWing, gd.wing.heroWing);
  const swords = byRole(role, gd.jianzhen.JianZhenIndexInfo, gd.jianzhen.JianZhenHeroIndexInfo);
  return { sex, worn: equipInfo, cloth: fashionId, weapon: weaponId, ring: illusionId, swords };
}
/** As the server describes another player's role or hero. */
export function seenDress(seen: ViewedRole | undefined, worn: Worn = {}, swords: Dress['swords'] = []): Dress {
  return { sex: seen?.sex ?? 1, worn, cloth: seen?.fashionCloth ?? 0, weapon: seen?.fashionWeapon ?? 0, ring: seen?.windId ?? 0, swords };
}

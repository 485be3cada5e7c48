// Who of player and hero may use an item or wear a piece.
import { gd } from '../../globals.ts';
import type { ItemRow } from '../../tables/items.ts';
import { byRole } from '../byRole.ts';
import { lackOf } from './needs.ts';

export const haveHero = (): boolean => !gd.hero.uid.isZero();

export const sameCareerByHeroType = (career: number | undefined, role: number): boolean =>
  !career || career === byRole(role, gd.player, gd.hero).career;
export const sameSexByHeroType = (sex: number | undefined, role: number): boolean => !sex || sex === byRole(role, gd.player, gd.hero).sex;
/** Column `user`: 1 the player only, 2 the hero only. */
export const sameItemUseByHeroType = (user: number | undefined, role: number): boolean => !user || user === role;

/** Why the role may not use an item yet. */
export function lackOfRole(row: ItemRow, role: number): string | undefined {
  const { level, reinId } = byRole(role, gd.player, gd.hero);
  return lackOf(row, { level, rebirth: reinId, eased: gd.player.xisuisubnum });
}
export const itemConditon = (row: ItemRow | undefined, role: number): boolean => !!row && !lackOfRole(row, role);

/** The combined skill of a player's and a hero's career: by their sum, but for two mages. */
export const combinedSkill = (player: number, hero: number): number | undefined =>
  player === 2 && hero === 2 ? 45051 : { 2: 45041, 3: 45011, 4: 45021, 5: 45031, 6: 45061 }[player + hero];
export const getHjSkillId = (): number | undefined => (haveHero() ? combinedSkill(gd.player.career, gd.hero.career) : undefined);
/** The skill class of a hero's career. */
export const getHeroSkillCls = (career: number): number => 30 + career;

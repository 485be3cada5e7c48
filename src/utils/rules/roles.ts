// Who of player and hero may use an item or wear a piece.
import { gd } from '../../globals.ts';
import { ItemCol, ItemKind, type ItemRow } from '../../tables/items.ts';
import { byRole } from '../byRole.ts';

export const haveHero = (): boolean => !gd.hero.uid.isZero();

export const sameCareerByHeroType = (career: number | undefined, role: number): boolean =>
  !career || career === byRole(role, gd.player, gd.hero).career;
export const sameSexByHeroType = (sex: number | undefined, role: number): boolean => !sex || sex === byRole(role, gd.player, gd.hero).sex;
/** Column `user`: 1 the player only, 2 the hero only. */
export const sameItemUseByHeroType = (user: number | undefined, role: number): boolean => !user || user === role;

/** What an item asks of its user; marrow washing lowers the level for main equipment. */
export function needsOf(row: ItemRow): { level: number; rebirth: number } {
  const slot = row[ItemCol.slot] ?? 0;
  const main = row[ItemCol.kind] === ItemKind.equipment && slot >= 1 && slot <= 10;
  const level = row[ItemCol.needLevel] ?? 0;
  return { level: main ? level - gd.player.xisuisubnum : level, rebirth: row[ItemCol.needRebirth] ?? 0 };
}
/** Whether the role's level and rebirth suffice; of two needs one is enough. */
export function itemConditon(row: ItemRow | undefined, role: number): boolean {
  if (!row) return false;
  const { level, rebirth } = needsOf(row);
  const own = byRole(role, gd.player, gd.hero);
  if (level > 0 && rebirth > 0) return own.level >= level || own.reinId >= rebirth;
  return own.level >= level && own.reinId >= rebirth;
}

/** The combined skill of a player's and a hero's career: by their sum, but for two mages. */
export const combinedSkill = (player: number, hero: number): number | undefined =>
  player === 2 && hero === 2 ? 45051 : { 2: 45041, 3: 45011, 4: 45021, 5: 45031, 6: 45061 }[player + hero];
export const getHjSkillId = (): number | undefined => (haveHero() ? combinedSkill(gd.player.career, gd.hero.career) : undefined);
/** The skill class of a hero's career. */
export const getHeroSkillCls = (career: number): number => 30 + career;

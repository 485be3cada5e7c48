// Which skill suits a target: what is learned, ready and affordable, and what the player allows.
import { SettingId } from '../../data/settings.ts';
import { cm, emIns, gd, ncm } from '../../globals.ts';
import { GROWN } from '../../tables/maps.ts';
import { SkillKind, type SkillRow } from '../../tables/skills.ts';
import type { Entity } from '../Entity.ts';
import { isTooYoung } from '../sides.ts';
import { EntityType, OWN_SIDE } from '../types.ts';
import { buffNames, cellOf, cellsBetween, enemiesAround, PEACE } from './targets.ts';

export const Skills = { plain: 10101, thrust: 11031, yinYang: 15001, ghostStep: 14031 } as const;

export function islearnAndCDMP(skillId: number): boolean {
  return !!gd.skill.roleSkillObject.skillDic[skillId]?.level && !gd.skill.isCd(skillId) && !gd.skill.checkMP(skillId);
}

export const MAGE = 2;
/** Percent of life below which a monk heals, unless the setting says another. */
export const HURT = 70;
/** The player's choice of one skill: setting by career and kind. */
const CHOICE: Record<string, number> = {
  '2.0': SettingId.mageSingle,
  '2.1': SettingId.mageGroup,
  '3.0': SettingId.taoistSingle,
};
const [CHARGE, GRAB, SHIFT] = [11051, 11091, 12151];
export const HEALING = 13031;
export const SUMMONS: readonly number[] = [12161, 13061, 13141];

/** What a skill that helps waits for. Without a word here it waits until its own effect has worn off. */
const NEEDED: Record<number, (self: Entity, target: Entity) => boolean> = {
  [CHARGE]: () => false,
  [SHIFT]: () => false,
  [GRAB]: (self, target) => cellsBetween(self, target) > 1,
  [HEALING]({ fighterObject: { truehp, maxHp } }) {
    return (truehp / maxHp) * 100 < (gd.player.settingDic[SettingId.heal]?.value || HURT);
  },
  ...Object.fromEntries(
    SUMMONS.map((id) => [id, () => !Object.values(emIns.getAllMinion()).some(({ gameObject }) => gameObject.group === OWN_SIDE)]),
  ),
};
function needed({ id, name }: SkillRow, self: Entity, target: Entity): boolean {
  return NEEDED[id]?.(self, target) ?? !buffNames(self).has(name);
}

/** Several stand where one strike would reach them all. */
export function useGroupSkill(target: Entity): boolean {
  const near = emIns.firstPlayer?.fighterObject.career === 1 ? emIns.firstPlayer : target;
  return enemiesAround(near, 1) > 1;
}

const strength = ({ id }: SkillRow): number => cm.skills_condition[id]?.[1]?.hurt ?? 0;
/** The strongest skill of a kind that can be cast now, 0 when there is none. `anywhere`: the thrust too, wherever the target stands. */
export function getCareerSkill(
  career: number,
  kind: SkillKind,
  target: Entity,
  anywhere = gd.player.getSetState(SettingId.thrustPlace) > 0,
): number {
  const self = emIns.firstPlayer;
  if (!self) return 0;
  const choice = gd.player.settingDic[CHOICE[`${career}.${kind}`] ?? 0];
  const chosen = choice?.state ? choice.value : 0;
  const fits = gd.skill.roleSkillObject.skilArr.flatMap(({ skillId }) => {
    const row = cm.skill[skillId];
    if (!row || row.cls !== career || row.kind !== kind || row.passive || !islearnAndCDMP(skillId)) return [];
    if (chosen && skillId !== chosen && !row.auto) return [];
    if (row.auto && gd.player.settingDic[row.auto]?.state === 0) return [];
    if (SUMMONS.includes(skillId) && !isWanted(skillId)) return [];
    if (skillId === Skills.thrust && !anywhere && !inThrustPlace(self, target)) return [];
    return kind !== SkillKind.help || needed(row, self, target) ? [row] : [];
  });
  return fits.sort((a, b) => strength(b) - strength(a))[0]?.id ?? 0;
}
/** Any companion will do until one is chosen and known. */
function isWanted(summon: number): boolean {
  const choice = gd.player.settingDic[SettingId.summon]?.value ?? 0;
  return summon === choice || !gd.skill.roleSkillObject.skillDic[choice];
}
export function inThrustPlace(self: Entity, target: Entity): boolean {
  const [a, b] = [self.gameObject, target.gameObject];
  return gd.map.isCSPos(a.gridX, a.gridY, b.gridX, b.gridY);
}
/** What the own player strikes with when nothing was chosen. */
export function getAttackSkill(group: boolean, anywhere?: boolean): number {
  const self = emIns.firstPlayer;
  const target = emIns.getEntity(self?._entityTargetId ?? '');
  if (!self || !target) return 0;
  const { career } = self.fighterObject;
  return (group && getCareerSkill(career, SkillKind.group, target)) || getCareerSkill(career, SkillKind.single, target, anywhere);
}
/** It is aimed at a place on the ground. */
export const isPlaced = (skillId: number): boolean => cm.skill[skillId]?.releaseType === 2;
/** Shields, healing and whoever is called: nobody has to be aimed at. */
export const helpsOneself = (skillId: number): boolean => {
  const row = cm.skill[skillId];
  return row?.kind === SkillKind.help && !isPlaced(skillId) && !strength(row);
};
/** Where it is safe nobody can be struck, not even a beast: the player is told so. */
export function isVain(skillId: number, player: Entity): boolean {
  const vain = cm.skill[skillId]?.kind !== SkillKind.help && gd.map.isSafe(...cellOf(player));
  if (vain) ncm.err('安全区内无法攻击');
  return vain;
}
/** Newcomers and players leave each other in peace: whoever strikes at one all the same is told so. */
export function isTooEarly(skillId: number, target: Entity): boolean {
  const isFoe = target.entityType === EntityType.PLAYER && cm.skill[skillId]?.kind !== SkillKind.help;
  const early = isFoe && gd.arpgInst.fightModel !== PEACE && isTooYoung(target);
  if (early) ncm.err(`双方达到${GROWN}级后才能交手`);
  return early;
}
/** Healing goes to a friend who is aimed at, unless the player wants it for herself. */
export function whomToHelp(skillId: number, player: Entity, target: Entity | undefined): Entity {
  const friend = skillId === HEALING && target?.gameObject.group === OWN_SIDE && !gd.player.getSetState(SettingId.healOneself);
  return friend ? target : player;
}
/** A mage can soon cast again: until then she needn't go near. */
export const awaitsSpell = (): boolean =>
  gd.skill.roleSkillObject.skilArr.some(({ skillId }) => {
    const { cls, kind } = cm.skill[skillId] ?? {};
    return cls === MAGE && kind !== SkillKind.help && gd.skill.isCd(skillId) && !gd.skill.checkMP(skillId);
  });
/** Cells from which a skill reaches its target. */
export const reachOf = (skillId: number): number => cm.skill[skillId]?.range || (skillId === Skills.plain ? 1 : 0);

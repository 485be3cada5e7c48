// Dots of skills that can rise or break through.
import { cm, gd } from '../../globals.ts';
import { byRole } from '../../utils/byRole.ts';
import type { SkillInfo } from '../SkillData.ts';
import { canRise, type Rule } from './Rule.ts';

const learned = (role: number) => byRole(role, gd.skill.roleSkillObject, gd.skill.heroSkillObject).skilArr.filter(({ level }) => level > 0);
/** Whether a skill can reach its next level now. */
export const skillRises = ({ skillId, level }: SkillInfo) => canRise(cm.skills_condition[skillId]?.[level + 1]);

/** Whether that role has a skill that can rise, or one that can break through. */
export const someRises = (role: number) => learned(role).some(skillRises);
export const someBreaks = (role: number) => learned(role).some((skill) => gd.skill.checkbreak(skill));

export const checkRoleSkillAngle: Rule = { keeps: ['role_jn'], find: () => ({ role_jn: Number(someRises(1) || someRises(2)) }) };
export const checkRoleSkillBreak: Rule = { keeps: ['skill_tp'], find: () => ({ skill_tp: Number(someBreaks(1) || someBreaks(2)) }) };

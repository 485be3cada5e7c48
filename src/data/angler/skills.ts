// Dots of skills that can rise or break through.
import { cm, gd } from '../../globals.ts';
import type { SkillInfo } from '../SkillData.ts';
import { canRise, type Rule } from './Rule.ts';

const learned = () => [...gd.skill.roleSkillObject.skilArr, ...gd.skill.heroSkillObject.skilArr].filter(({ level }) => level > 0);
/** Whether a skill can reach its next level now. */
export const skillRises = ({ skillId, level }: SkillInfo) => canRise(cm.skills_condition[skillId]?.[level + 1]);

export const checkRoleSkillAngle: Rule = { keeps: ['role_jn'], find: () => ({ role_jn: Number(learned().some(skillRises)) }) };
export const checkRoleSkillBreak: Rule = {
  keeps: ['skill_tp'],
  find: () => ({ skill_tp: Number(learned().some((skill) => gd.skill.checkbreak(skill))) }),
};

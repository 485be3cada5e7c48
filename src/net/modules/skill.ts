// The skills of the role and of the hero.
import { list, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const skillBean = record({
  skillId: varint,
  level: varint,
  breakthrough: varint,
  skillState: varint,
  skilledPoint: varint,
  skillSpecIds: list(varint),
});
const skills = record({ skillList: records(skillBean), fightValue: varint });

export const Skill = module({
  id: 9,
  name: 'SkillModel',
  requests: {
    /** body */
    ask: [1, varint],
    /** body, skill; a known one rises by a level */
    learn: [3, varint, varint],
    /** body, skill */
    activate: [5, varint, varint],
    /** body, skill */
    breakThrough: [7, varint, varint],
  },
  replies: {
    9002: record({ role: optional(skills), hero: optional(skills) }),
    9004: record({ type: varint, skillBean: optional(skillBean), fightValue: varint }),
    9006: record({ type: varint, skillId: varint, skillSpecIds: list(varint) }),
    9008: record({ type: varint, skillId: varint, addSkillPoint: varint, skillPoint: varint }),
  },
});

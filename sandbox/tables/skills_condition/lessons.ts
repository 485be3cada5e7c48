// The levels of every skill: each asks ten more levels of the role than the one before, and pages of martial arts.
import type { SkillLevelRow } from '../../../src/tables/skills.ts';
import { type Lesson, lessons, levelFor, SKILL_LEVELS, strengthAt } from '../../roles/lessons.ts';
import type { Rows } from '../../tables.ts';
import { grownLook } from '../skillEffects/grown.ts';

const PAGES = 3042;
function levels(lesson: Lesson): Record<number, SkillLevelRow> {
  const rows: Record<number, SkillLevelRow> = {};
  for (let level = 1; level <= SKILL_LEVELS; level++) {
    const hurt = Math.round(lesson.hurt * strengthAt(level));
    const look = grownLook(lesson, level);
    const does = lesson.does?.(level).says ?? (hurt ? `造成${hurt}%伤害` : `效果${Math.round(100 * strengthAt(level))}%`);
    rows[level] = {
      level,
      show: `${lesson.about}<br>${does}${lesson.mp ? `，消耗${lesson.mp}点法力` : ''}。`,
      mp: lesson.mp,
      cd: lesson.cd,
      hurt,
      condition: String(10000 + Math.min(150, Math.max(1, levelFor(lesson, level)))),
      ...(look && { effLevelID: look }),
      ...(level > 1 && { cost: `${PAGES}#${level * 5}` }),
    };
  }
  return rows;
}
export const rows: Rows<'skills_condition'> = Object.fromEntries(lessons.map((lesson) => [lesson.id, levels(lesson)]));

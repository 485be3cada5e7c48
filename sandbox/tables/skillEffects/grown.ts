// From its fourth level on a skill is seen from afar.
import type { SkillEffectRow } from '../../../src/tables/looks.ts';
import { type Lesson, lessons, SKILL_LEVELS } from '../../roles/lessons.ts';
import type { Rows } from '../../tables.ts';
import { rows as beyond } from './breakthroughs.ts';
import { rows as plain } from './skills.ts';

const before: Rows<'skillEffects'> = { ...plain, ...beyond };
/** So many times as large, by level. */
const GROWS: Record<number, number> = { 4: 1.25, [SKILL_LEVELS]: 1.5 };
const COMBINED = 100;
/** The row of what it shows at that level, if that is more than before. Combined skills fill the screen from the start. */
export const grownLook = ({ id, cls }: Lesson, level: number): number | undefined =>
  cls < COMBINED && before[id] && GROWS[level] ? 1000 * id + level : undefined;

export const rows: Record<number, SkillEffectRow[]> = {};
for (const lesson of lessons)
  for (const [level, times] of Object.entries(GROWS)) {
    const look = grownLook(lesson, Number(level));
    if (look) rows[look] = (before[lesson.id] ?? []).map((one) => ({ ...one, scale: Math.round((one.scale ?? 100) * times) }));
  }

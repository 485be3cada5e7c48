import { lessons } from '../../roles/lessons.ts';
import { guardianLessons, guardians } from '../../roles/spirits.ts';
import type { Rows } from '../../tables.ts';

const iconOf = (id: number) => lessons.find((lesson) => lesson.id === id)?.icon ?? '';
export const rows: Rows<'shouhuSkill'> = Object.fromEntries(
  guardians.map((_, i) => [i + 1, guardianLessons(i + 1).map((skillid) => ({ skillid, icon: iconOf(skillid), type: i + 1 }))]),
);

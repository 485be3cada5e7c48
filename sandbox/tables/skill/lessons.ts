import { SkillKind } from '../../../src/tables/skills.ts';
import { type Lesson, lessons } from '../../roles/lessons.ts';
import type { Rows } from '../../tables.ts';

/** What falls on a place stays there, whoever runs out of it. */
const stays = ({ kind, area, range }: Lesson) => kind === SkillKind.group && area > 0 && range > 1;
export const rows: Rows<'skill'> = Object.fromEntries(
  lessons.map((lesson) => {
    const { from, mp, cd, hurt, about, beyond, does, ...row } = lesson;
    return [row.id, { ...row, ...(stays(lesson) && { notargeteff: 1 }) }];
  }),
);

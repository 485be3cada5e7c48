import { starGoal, stars } from '../../roles/divineStars.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'goals'> = Object.fromEntries(
  stars.flatMap(({ goals }, i) =>
    goals.map(({ text, count, link }, at) => {
      const id = starGoal(i + 1, at);
      return [id, { id, desc: text, goInfo: text, count, link }] as const;
    }),
  ),
);

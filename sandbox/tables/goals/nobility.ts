import { goalId, nobility } from '../../roles/nobility.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'goals'> = Object.fromEntries(
  nobility.flatMap(({ goals }, i) =>
    goals.map(({ text, count }, at) => {
      const id = goalId(i + 1, at);
      return [id, { id, desc: text, count }] as const;
    }),
  ),
);

import { nobility, titleEffect, titleId } from '../../roles/nobility.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'title'> = Object.fromEntries(
  nobility.map((_, i) => {
    const id = titleId(i + 1);
    return [id, { id, name: `贵族${i + 1}级`, type: 3, model: '', specially: titleEffect(i + 1) }];
  }),
);

import { nobility, titleEffect } from '../../roles/nobility.ts';
import type { Rows } from '../../tables.ts';

/** A halo in the colours of the qualities. */
const HALO = 10_019;
export const rows: Rows<'effect'> = Object.fromEntries(
  nobility.map((_, i) => {
    const id = titleEffect(i + 1);
    return [id, { id, model: HALO + i * 1000, scale: 220 }];
  }),
);

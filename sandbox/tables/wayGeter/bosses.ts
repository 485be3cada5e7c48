import type { Rows } from '../../tables.ts';

/** Leaders bring them. */
export const rows: Rows<'wayGeter'> = Object.fromEntries([93901, 93902, 93903].map((id) => [id, { iconLink: '15', bset: 2 }]));

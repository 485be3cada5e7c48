import { rows } from '../tables/title/wardrobe.ts';

// The emblem that the gallery reads about.
export const opened = { 807: [rows[1501]] };

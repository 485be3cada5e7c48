import { rows } from '../tables/title/wardrobe.ts';

// The emblem that the gallery reads about, and the player's halo.
export const opened = { 807: [rows[1501]], 689: [{ from: 1, herotype: 1 }] };

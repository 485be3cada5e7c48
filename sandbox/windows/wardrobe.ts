import { UIType } from '../../src/ui/uiTypes.ts';
import { rows } from '../tables/title/wardrobe.ts';

// The emblem that the gallery reads about, and the player's halo.
export const opened = { [UIType.crestDetails]: [rows[1501]], [UIType.haloSlots]: [{ from: 1, herotype: 1 }] };

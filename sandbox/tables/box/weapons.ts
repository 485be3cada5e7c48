import { WEAPONS, weaponBox, weaponItem } from '../../roles/weapons.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'box'> = Object.fromEntries(WEAPONS.map((_, i) => [weaponBox(i + 1), { items: `${weaponItem(i + 1)}-1` }]));

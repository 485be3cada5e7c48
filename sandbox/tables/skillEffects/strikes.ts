import type { Rows } from '../../tables.ts';
import { strikes } from '../../world/strikes.ts';

export const rows: Rows<'skillEffects'> = Object.fromEntries([...strikes.values()].map(({ skill, shows }) => [skill, shows]));

// The guardian whose talent the gallery looks at.
import { rows } from '../tables/shouhu/guardians.ts';

export const opened = { 795: [rows[101]] };

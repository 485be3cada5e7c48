// The guardian whose talent the gallery looks at.
import { UIType } from '../../src/ui/uiTypes.ts';
import { rows } from '../tables/shouhu/guardians.ts';

export const opened = { [UIType.guardianTalent]: [rows[101]] };

import type { Rows } from '../../tables.ts';
import { crops } from '../../world/crops.ts';

export const rows: Rows<'monster'> = Object.fromEntries(crops.map(({ look }) => [look.id, look]));

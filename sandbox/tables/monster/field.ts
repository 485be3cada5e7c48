import type { Rows } from '../../tables.ts';
import { beasts, visitors } from '../../world/beasts.ts';

export const rows: Rows<'monster'> = Object.fromEntries([...beasts, ...visitors].map(({ look }) => [look.id, look]));

import { TICKET } from '../../crossServer/plays.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'wayGeter'> = { [TICKET]: { storeId: '9795' } };

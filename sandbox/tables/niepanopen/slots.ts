import type { Rows } from '../../tables.ts';
import { bySlot } from '../gains.ts';
import { NIRVANA_SLOTS } from '../nirvana.ts';

export const rows: Rows<'niepanopen'> = bySlot(NIRVANA_SLOTS, (id) => ({ id }));

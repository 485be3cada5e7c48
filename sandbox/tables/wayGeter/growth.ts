import type { Rows } from '../../tables.ts';
import { SAND } from '../arrayEyes.ts';
import { rows as eyes } from '../store/arrayEyes.ts';
import { rows as growth } from '../store/growth.ts';

const goods = [...Object.values(growth), ...Object.values(eyes).filter(({ itemId }) => itemId === SAND)];
export const rows: Rows<'wayGeter'> = Object.fromEntries(goods.map(({ id, itemId }) => [itemId, { storeId: String(id) }]));

import type { Rows } from '../../tables.ts';
import { books } from '../books.ts';

export const rows: Rows<'wushu'> = Object.fromEntries(books.map(({ id, lv, cls }) => [id, { lv, cls }]));

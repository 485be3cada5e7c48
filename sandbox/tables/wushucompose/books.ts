import type { Rows } from '../../tables.ts';
import { bookId } from '../books.ts';

export const rows: Rows<'wushucompose'> = { 1: { id: 92101, targetId: bookId(1, 2) }, 2: { id: 92102, targetId: bookId(5, 3) } };

import { StoreData } from '../../../src/data/StoreData.ts';
import { BOOK } from '../../events/digSites.ts';
import type { Rows } from '../../tables.ts';

/** The keeper of digs leads to this row. */
export const rows: Rows<'store'> = { 23: { id: 23, index: 1, sellId: StoreData.Store_Tools, itemId: BOOK, moneyType: 2, price: 50 } };

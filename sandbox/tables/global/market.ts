import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'global'> = {
  [GlobalId.auctionCurrencies]: { value: '2#20' },
  /** It has no end. */
  [GlobalId.sharedAuction]: { value: '1#9999999999' },
  [GlobalId.auctionCategories]: { value: '9#10040' },
  [GlobalId.autoSale]: { value: '10001' },
};

import { GlobalId } from '../../../src/tables/names/global.ts';
import type { Rows } from '../../tables.ts';

const DAY = 86_400;
const today = Math.floor(new Date().setHours(0, 0, 0, 0) / 1000);
export const rows: Rows<'global'> = {
  [GlobalId.auctionCurrencies]: { value: '2#20' },
  [GlobalId.sharedAuction]: { value: `${today - DAY}#${today + 3 * DAY}` },
  [GlobalId.auctionCategories]: { value: '9#10040' },
  [GlobalId.autoSale]: { value: '10001' },
};

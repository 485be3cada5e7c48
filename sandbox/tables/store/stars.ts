// Gifts for the stars of the divine weapon, each once.
import { StoreData } from '../../../src/data/StoreData.ts';
import { starGift, stars } from '../../roles/divineStars.ts';
import type { Rows } from '../../tables.ts';

const DIAMOND = 2;
export const rows: Rows<'store'> = Object.fromEntries(
  stars.map(({ gift, price }, i) => {
    const id = starGift(i + 1);
    return [id, { id, index: i + 1, sellId: StoreData.Store_shenbin, itemId: gift, moneyType: DIAMOND, price, singleLimit: '2#1' }];
  }),
);

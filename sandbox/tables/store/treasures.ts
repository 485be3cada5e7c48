// Packs for those whose divine treasure rises.
import type { Rows } from '../../tables.ts';
import { PACKS, packId, packOf } from '../shenbao/levels.ts';

const [SHOP, DIAMOND] = [11, 2];
export const rows: Rows<'store'> = Object.fromEntries(
  PACKS.map((_, at) => [
    packId(at),
    { id: packId(at), index: at, sellId: SHOP, itemId: packOf(at), moneyType: DIAMOND, price: 88 * (at + 1), singleLimit: '0#1' },
  ]),
);

// Levels of nobility for diamonds. Row 3193 says from when on.
import { nobility, storeId } from '../../roles/nobility.ts';
import type { Rows } from '../../tables.ts';
import { WRIT } from '../item/nobility.ts';

const [SHOP, DIAMOND] = [546, 2];
const row = (id: number, price: number) => ({
  id,
  index: id,
  sellId: SHOP,
  itemId: WRIT,
  moneyType: DIAMOND,
  price,
  autoUse: 1,
  remind: 1,
});
export const rows: Rows<'store'> = {
  3193: { ...row(3193, 100), buyCondition: '10040' },
  ...Object.fromEntries(nobility.map(({ price }, i) => [storeId(i + 1), row(storeId(i + 1), price)])),
};

import type { Rows } from '../../tables.ts';
import { rows as shop } from '../store/supplies.ts';

/** By item: where it is found. Who sells it stands in the shop's rows. */
const PLACES: Record<number, string> = {
  1: '1&2&11',
  2: '13&14&15',
  26: '4',
  3001: '1',
  3002: '1',
  3003: '3',
  3004: '5',
  3005: '15&17',
  3006: '4',
  3031: '14&15',
  3041: '18&3&11',
  3042: '5&17',
  3043: '2',
  3044: '4&15',
  3045: '11',
  40301: '16',
  ...Object.fromEntries([91601, 91604].map((id) => [id, '3'])),
  ...Object.fromEntries([91602, 91605, 91606].map((id) => [id, '5'])),
  ...Object.fromEntries([91603, 91607, 91608, 30003, 2016, 2017, 2018].map((id) => [id, '4'])),
};
const ids = new Set([...Object.keys(PLACES), ...Object.values(shop).map(({ itemId }) => String(itemId))]);
export const rows: Rows<'wayGeter'> = Object.fromEntries(
  [...ids].map((itemId) => {
    const sold = Object.values(shop).filter((row) => String(row.itemId) === itemId);
    return [itemId, { iconLink: PLACES[Number(itemId)] ?? '', bset: 2, storeId: sold.map(({ id }) => id).join('#') }];
  }),
);

import type { Rows } from '../../tables.ts';

/** A voucher is worth six yuan. */
const VOUCHER = 3061;
export const rows: Rows<'recharge'> = Object.fromEntries(
  [6, 30, 68, 128, 328, 648].map((money, i) => [
    i + 1,
    { id: i + 1, name: `${money * 10}灵符`, money, cost: `${VOUCHER}#${Math.ceil(money / 6)}`, shelf: i + 1 },
  ]),
);

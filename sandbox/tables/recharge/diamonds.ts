import type { Rows } from '../../tables.ts';

/** Two kinds of vouchers, worth six and thirty yuan. */
const [VOUCHER, GREAT_VOUCHER] = [3061, 3062];
export const rows: Rows<'recharge'> = Object.fromEntries(
  [6, 30, 68, 128, 328, 648].map((money, i) => [
    i + 1,
    {
      id: i + 1,
      name: `${money * 10}灵符`,
      money,
      cost: `${VOUCHER}#${Math.ceil(money / 6)}`,
      cost2: `${GREAT_VOUCHER}#${Math.ceil(money / 30)}`,
      shelf: i + 1,
    },
  ]),
);

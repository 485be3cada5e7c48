import type { Rows } from '../../tables.ts';

export const rows: Rows<'onefold'> = {
  2210: { moneyType: 2, price: 1280, offprice: 128, recharge: 5000, reward: '3032#5&3044#10&3045#50&3042#30&3031#5' },
  2211: { moneyType: 2, price: 880, offprice: 0, recharge: 20_000, reward: '3032#3&3044#5&3045#30&3042#20&3031#3' },
};

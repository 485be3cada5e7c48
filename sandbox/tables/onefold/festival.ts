import type { Rows } from '../../tables.ts';

/** Of the subsidised gift the recharge is in hundredths. */
export const rows: Rows<'onefold'> = {
  2323: { moneyType: 2, price: 1280, offprice: 198, recharge: 64_800, reward: '3032#5&3044#20&3046#10&3031#10&3045#50&3042#30&3041#100' },
};

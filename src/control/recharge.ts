// Rewards for payments.
import { gd } from '../globals.ts';
import { Recharge } from '../net/modules/recharge.ts';
import { control } from './control.ts';

export const rechargeControl = control(Recharge, {
  39003: (first) => gd.recharge.setFirstCharge(first),
  39001: (account) => gd.recharge.setAccount(account),
  39006: (gifts) => gd.recharge.setDayPayRewards(gifts),
  39011: (purchases) => gd.recharge.updataPurchaseInfo(purchases),
  39013: (packs) => gd.recharge.setVipPacks(packs),
  39017: (packs) => gd.recharge.setTailoredPacks(packs),
});

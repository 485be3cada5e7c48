// Payment orders of the host platforms, sharing, permission to play.
import { cm, gd, platformManager } from '../globals.ts';
import { page } from '../host/page.ts';
import { Platform } from '../net/modules/platform.ts';
import { control } from './control.ts';

const pay = (order: object) => platformManager.payOrder(order);
export const serviceControl = control(Platform, {
  44002: (order) => {
    const { cp_trade_sn, money, goods_id } = order;
    if (page.apiPay && !page.payOrder) platformManager.apiPay(cp_trade_sn, money, goods_id);
    else pay({ ...order, name: cm.recharge[Number(goods_id)]?.name ?? '' });
  },
  44007: pay,
  44010: pay,
  44015: pay,
  44018: pay,
  44020: pay,
  44026: pay,
  44030: (shown) => gd.player.sendNotif('platformOption', shown !== 0),
});

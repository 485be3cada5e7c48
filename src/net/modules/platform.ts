// Payment orders of the host platforms, sharing, permission to play.
import { record, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Platform = module({
  id: 44,
  name: 'PlatformModel',
  requests: {
    /** goods, order parameters */
    order: [25, varint, text],
    unused27: [27, text, text, text],
    askService: [29],
  },
  replies: {
    44002: record({ cp_trade_sn: text, money: varint, level: varint, money_type: text, goods_id: text, time: varint, sign: text }),
    44004: varint,
    44007: record({ order_id: text, app_id: text, timestamp: text, nonce_str: text, packageStr: text, sign_type: text, pay_sign: text }),
    44008: record({ lastShareTime: varint, shareCount: varint }),
    44010: record({ goodsId: varint, order_id: text, zoneId: varint, sign: text }),
    44011: varint,
    44015: record({ goodsId: varint, orderId: text, buyQuantity: varint }),
    44018: record({ goodsId: varint, prepayId: text }),
    44020: record({ goodsId: varint, orderId: text, token: text, bizId: text }),
    44026: record({ goodsId: varint, orderNo: text, data: text }),
    44028: record({ status: varint, can_play: varint, ext: text }),
    44030: varint,
  },
});

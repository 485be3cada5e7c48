// Rewards for payments.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Recharge = module({
  id: 39,
  name: 'RechargeModel',
  requests: {
    /** row */
    send5: [varint],
    /** purchase */
    send10: [varint],
    /** pack, slot, choice */
    send16: [varint, varint, varint],
    /** pack */
    send18: [varint],
    /** row */
    send24: [varint],
  },
  replies: {},
});

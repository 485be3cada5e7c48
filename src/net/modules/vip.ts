// Privilege cards.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Vip = module({
  id: 225,
  name: 'VipModel',
  requests: {
    /** card */
    send2: [varint],
  },
  replies: {},
});

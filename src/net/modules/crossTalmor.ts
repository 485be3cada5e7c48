// The castle siege across servers.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const CrossTalmor = module({
  id: 214,
  name: 'CrossTalmorModel',
  requests: {
    /** reward */
    send3: [varint],
  },
  replies: {},
});

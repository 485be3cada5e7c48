// The healer.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Cure = module({
  id: 215,
  name: 'CureModel',
  requests: {
    /** 0 */
    send2: [varint],
  },
  replies: {},
});

// Escorts.
import { record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Escort = module({
  id: 105,
  name: 'EscortModel',
  requests: {
    /** 0, 0, 1 */
    send5: [varint, varint, varint],
    send8: [],
    /** 1 here, 2 across servers */
    send9: [varint],
  },
  replies: {
    /** Escorts done and allowed today; 1 here, 2 across servers. */
    105001: record({ type: varint, count: varint, maxCount: varint }),
  },
});

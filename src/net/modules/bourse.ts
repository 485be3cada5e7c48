// Auctions, cloud trader, black market.
import { bool, list, long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Bourse = module({
  id: 131,
  name: 'BourseModel',
  requests: {
    /** list, 0, 0 */
    send1: [varint, varint, varint],
    /** across servers, product, price */
    send12: [bool, long, varint],
    /** product, 1 */
    send13: [long, varint],
    /** instances */
    send21: [list(long)],
    /** equipment type, page, two filters */
    send22: [varint, varint, varint, varint],
    send26: [],
  },
  replies: {},
});

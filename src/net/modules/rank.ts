// Rankings.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Rank = module({
  id: 26,
  name: 'RankModel',
  requests: {
    /** ranking */
    send1: [varint],
  },
  replies: {},
});

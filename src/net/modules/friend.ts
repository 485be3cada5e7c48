// Friends.
import { long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Friend = module({
  id: 219,
  name: 'FriendModel',
  requests: {
    /** 1, player */
    send4: [varint, long],
  },
  replies: {},
});

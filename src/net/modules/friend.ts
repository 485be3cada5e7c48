// Friends, and whom the player knows otherwise.
import { bool, long, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { member } from './chat.ts';

const acquaintance = record({
  ...{ uid: long, name: text, career: varint, level: varint, online: bool },
  bean: optional(member),
  extraBean: optional(member),
});

export const Friend = module({
  id: 219,
  name: 'FriendModel',
  requests: {
    /** 1, player */
    askToBeFriends: [4, varint, long],
    /** who wants to be friends, accepted or not */
    answer: [5, long, bool],
    /** list, player */
    remove: [6, varint, long],
    /** player */
    block: [7, long],
    /** part of a name; without one come those who could be asked */
    search: [8, text],
  },
  replies: {
    /** 1 friends, 2 recent contacts, 3 enemies, 4 blacklist, 5 who wants to be friends */
    219002: record({ type: varint, list: records(acquaintance) }),
    219009: records(acquaintance),
  },
});

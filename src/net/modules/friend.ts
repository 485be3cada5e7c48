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
    send4: [varint, long],
    /** who wants to be friends, accepted or not */
    send5: [long, bool],
    /** list, player to strike from it */
    send6: [varint, long],
    /** whom never to hear again */
    send7: [long],
    /** part of a name; without one, who could be asked */
    send8: [text],
  },
  replies: {
    /** 1 friends, 2 recent contacts, 3 enemies, 4 blacklist, 5 who wants to be friends */
    219002: record({ type: varint, list: records(acquaintance) }),
    219009: records(acquaintance),
  },
});

// Chat lines, announcements, the view of another player.
import { list, long, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Chat = module({
  id: 6,
  name: 'ChatModel',
  requests: {
    /** addressee or zero, channel, text, instances, worn slots */
    send3: [long, varint, text, list(long), list(varint)],
    /** player, body */
    send6: [long, varint],
    /** announcement, item, box */
    send14: [varint, varint, varint],
  },
  replies: {},
});

// Letters, with things in them.
import { list, long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Email = module({
  id: 228,
  name: 'EmailModel',
  requests: {
    /** letter that was read */
    read: [3, long],
    /** letters whose things to take */
    take: [4, list(long)],
    /** letters to throw away */
    throwAway: [5, list(long)],
  },
  replies: {
    /** All letters; kind 1 mail, 2 the treasured manual. State 0 unread, 1 read, 2 its things were taken. */
    228002: records(
      record({ id: long, kind: varint, title: text, sender: text, text, items: text, state: varint, /** Server seconds. */ time: varint }),
    ),
  },
});

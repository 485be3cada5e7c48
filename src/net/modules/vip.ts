// Privilege cards.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/** `endTime` in server seconds, 0 for ever; `paid` is 1 when today's wage was taken. */
const card = record({ cardId: varint, endTime: varint, paid: varint });

export const Vip = module({
  id: 225,
  name: 'VipModel',
  requests: {
    /** card */
    claimWage: [2, varint],
  },
  replies: {
    /** All cards that the role owns, and one that it got. */
    225001: records(card),
    225003: card,
  },
});

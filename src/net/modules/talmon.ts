// The castle siege.
import { list, long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { lord } from './crossTalmor.ts';

export const Talmon = module({
  id: 40,
  name: 'TalmonModel',
  requests: {
    /** reward */
    claim: [8, varint],
    /** what the siege's NPC was asked */
    enterPalace: [14, varint],
  },
  replies: {
    /** Guilds by points. */
    40006: records(record({ rank: varint, unionId: long, unionName: text, score: varint })),
    /** The own points, and the rewards that were claimed. */
    40007: record({ personScore: varint, hasReward: list(varint) }),
    /** Whose castle it is, and when the next siege begins or the one that runs has begun, in server seconds. */
    40009: record({ unionName: text, startTime: varint, leaders: records(lord) }),
    /** When the statue stands again, in server seconds; 0 while it does. */
    40010: varint,
    40016: list(text),
  },
});

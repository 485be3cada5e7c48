// Lairs, which teams clear together.
import { long, nothing, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

const person = record({ uid: long, name: text, career: varint, level: varint });
const team = record({ teamId: long, duplicateId: varint, leaderName: text, count: varint });

export const Nest = module({
  id: 83,
  name: 'NestModel',
  requests: {
    /** what was cleared, and rewards taken today */
    ask: [1],
    /** lair */
    askTeams: [3, varint],
    /** lair */
    found: [5, varint],
    /** team */
    join: [7, long],
    leave: [8],
    start: [9],
    /** team */
    decline: [11, long],
  },
  replies: {
    83002: records(record({ duplicateId: varint, count: varint })),
    83004: records(team),
    83006: record({ teamId: long, duplicateId: varint, leaderId: long, members: records(person) }),
    /** Friends' teams that ask the player along. */
    83010: records(team),
    /** The own team is gone; with the second one its members leave the lair. */
    83012: nothing,
    83015: nothing,
    83016: record({ result: varint, rewardList: records(record({ itemId: varint, count: varint })) }),
    /** Seconds until it begins. */
    83017: varint,
    /** Rewards taken today. */
    83018: varint,
  },
});

// Teams.
import { bool, long, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

const person = { uid: long, name: text, career: varint, level: varint };
const someone = record(person);

export const Group = module({
  id: 101,
  name: 'GroupModel',
  requests: {
    found: [1],
    /** player */
    invite: [2, long],
    /** player */
    askToJoin: [3, long],
    /** player, welcome or not */
    answerApplicant: [4, long, bool],
    /** player */
    remove: [5, long],
    leave: [6],
    ask: [7],
    /** player */
    handOver: [9, long],
    askTeams: [12],
    /** who invited */
    accept: [14, long],
    decline: [15, long],
    /** players to invite: on this map, friends, of the guild */
    askWhoIsHere: [17],
    askFriends: [19],
    askGuildMates: [21],
    askPlaces: [25],
  },
  replies: {
    101008: optional(
      record({ groupBean: optional(record({ groupId: long, captainId: long, members: records(record({ ...person, online: varint })) })) }),
    ),
    /** Who asks to join. */
    101011: records(someone),
    101013: records(record({ groupId: long, captain: optional(someone), count: varint })),
    /** Who invites. */
    101016: records(someone),
    101018: records(someone),
    101020: records(someone),
    101022: records(someone),
    /** Somebody's team, zero for none. */
    101024: record({ uid: long, groupId: long }),
    101026: records(record({ uid: long, name: text, mapId: varint, x: varint, y: varint })),
  },
});

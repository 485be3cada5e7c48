// Teams.
import { bool, long, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

const person = { uid: long, name: text, career: varint, level: varint };
const someone = record(person);

export const Group = module({
  id: 101,
  name: 'GroupModel',
  requests: {
    /** founds a team */
    send1: [],
    /** whom to invite */
    send2: [long],
    /** whose team to join */
    send3: [long],
    /** who has asked to join, welcome or not */
    send4: [long, bool],
    /** who has to go */
    send5: [long],
    /** leaves */
    send6: [],
    /** the own team */
    send7: [],
    /** who leads from now on */
    send9: [long],
    /** teams on this map */
    send12: [],
    /** who invited */
    send14: [long],
    /** players to invite: on this map, friends, of the guild */
    send17: [],
    send19: [],
    send21: [],
    /** where the members are */
    send25: [],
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

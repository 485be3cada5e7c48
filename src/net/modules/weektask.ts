// Weekly boss tasks and their teams.
import { list, long, nothing, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Weektask = module({
  id: 190,
  name: 'WeektaskModel',
  requests: {
    /** step */
    accept: [1, varint],
    /** instance */
    askTeams: [3, varint],
    /** instance, team */
    join: [5, varint, long],
    /** instance */
    joinAny: [7, varint],
    /** instance */
    found: [8, varint],
    /** 0 guild or 1 world, instance, team */
    invite: [9, varint, varint, long],
    /** instance, team, member */
    remove: [10, varint, long, long],
    /** instance, team */
    leave: [11, varint, long],
    /** instance, team */
    start: [13, varint, long],
    unused14: [14],
    /** instance, team, 1 yes or 2 no */
    answer: [19, varint, long, varint],
  },
  replies: {
    /** 0, 1 when the week's hunt is done; state 1: this step is done. */
    190002: record({ cfgId: varint, state: varint }),
    190004: records(record({ duplicateId: varint, teamId: long, num: varint, leaderName: text })),
    190006: record({
      duplicateId: varint,
      teamId: long,
      leaderId: long,
      num: varint,
      membersInfo: records(record({ id: long, nickName: text, sex: varint, career: varint, rein: varint, level: varint })),
    }),
    190012: nothing,
    190015: nothing,
    190016: record({ result: varint, rewardList: records(record({ itemId: varint, count: varint })) }),
    /** Beasts of the hunt that live. */
    190017: list(varint),
    /** Where the wandering NPC is. */
    190018: record({ mapId: varint, x: varint, y: varint }),
    190020: nothing,
    190021: record({ duplicateId: varint, teamId: long }),
  },
});

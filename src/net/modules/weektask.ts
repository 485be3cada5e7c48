// Weekly boss tasks and their teams.
import { list, long, nothing, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Weektask = module({
  id: 190,
  name: 'WeektaskModel',
  requests: {
    /** step */
    send1: [varint],
    /** instance */
    send3: [varint],
    /** instance, team */
    send5: [varint, long],
    /** instance */
    send7: [varint],
    /** instance */
    send8: [varint],
    /** 0 guild or 1 world, instance, team */
    send9: [varint, varint, long],
    /** instance, team, member */
    send10: [varint, long, long],
    /** instance, team */
    send11: [varint, long],
    /** instance, team */
    send13: [varint, long],
    send14: [],
    /** instance, team, 1 yes or 2 no */
    send19: [varint, long, varint],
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

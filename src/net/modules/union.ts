// The guild.
import { bool, list, long, nothing, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { member as membership } from './chat.ts';
import { itemCount } from './items.ts';

const guild = {
  unionId: long,
  unionName: text,
  unionLevel: varint,
  leaderName: text,
  unionNum: varint,
  /** Expansions bought. */
  augmentCount: varint,
  enterLevel: varint,
  /** 1: whoever has the level joins at once. */
  autoEnter: varint,
};
/** Of the leader. */
const memberships = { bean: optional(membership), extraBean: optional(membership) };
const person = { id: long, memberName: text, memberLevel: varint, career: varint };
const applicant = record(person);
/** `offlineTime` in server seconds, zero while online. */
const member = record({ ...person, position: varint, offlineTime: long, contribution: varint, ...memberships });
const packet = record({ id: long, senderName: text, wish: text, count: varint, left: varint, amount: varint, isGet: bool, isNull: bool });
const beast = record({ id: varint, state: varint, process: varint });
/** Until when, in server milliseconds. */
const pact = records(record({ unionId: long, unionName: text, time: long }));
const call = record({
  recordId: long,
  assistType: varint,
  seekerId: long,
  seekerName: text,
  assistMapId: varint,
  assistMonsterId: varint,
  x: varint,
  y: varint,
  uniqueMid: long,
});
const renown = records(record({ assistType: varint, AlreadyCount: varint }));

export const Union = module({
  id: 23,
  name: 'UnionModel',
  requests: {
    askList: [1],
    /** name, 1, automatic admission, level */
    found: [4, text, varint, varint, varint],
    /** announcement */
    announce: [6, text],
    /** guild */
    askToJoin: [7, long],
    leave: [9],
    /** player */
    invite: [10, long],
    /** guild */
    accept: [11, long],
    decline: [8, long],
    /** player, welcome or not */
    answerApplicant: [14, long, bool],
    /** member, office */
    appoint: [18, long, varint],
    /** automatic admission, level */
    setAdmission: [22, varint, varint],
    /** packet */
    openPacket: [29, long],
    /** row of the donations */
    donate: [32, varint],
    /** Room for more members. */
    expand: [35],
    /** amount, wish, count */
    sendPacket: [36, varint, text, varint],
    /** guild, 1 war or 2 alliance */
    relate: [42, long, varint],
    /** guild, accepted or not */
    answerAlliance: [45, long, bool],
    goHome: [72],
    /** beast */
    feedBeast: [73, varint],
    /** beast */
    callBeast: [75, varint],
    /** 10, map, kind of monster, monster */
    callForHelp: [85, varint, varint, varint, long],
    /** record */
    help: [88, long],
    unused128: [128],
    /** members */
    removeMembers: [130, list(long)],
  },
  replies: {
    /** 2: the player has applied there. */
    23002: record({ unionId: long, applyState: varint }),
    23003: record({ type: varint, unionInfo: records(record({ ...guild, applyState: varint, ...memberships })) }),
    /** The own guild, and all that is in it. */
    23005: record({
      unionInfo: optional(record({ ...guild, announce: text, funds: varint })),
      memberList: records(member),
      /** Donations of every kind left today, by their rows. */
      leftDonations: list(varint),
    }),
    23012: records(applicant),
    /** The player has joined a guild, left it, or was sent away. */
    23013: nothing,
    23015: nothing,
    23060: nothing,
    /** Guilds whose members invite the player. */
    23057: records(record({ unionId: long, unionName: text, name: text })),
    23016: text,
    23017: record({ id: long, position: varint }),
    23024: record({ autoEnter: varint, enterLevel: varint }),
    /** 1: a beast was summoned and can be fought. */
    23025: varint,
    /** 1: somebody waits for admission. */
    23026: varint,
    23040: record({ redPacks: records(packet), todayCount: varint, todayMoney: varint }),
    /** Seconds until another guild may be joined. */
    23071: varint,
    23074: records(beast),
    23076: beast,
    23087: record({ infos: records(call), renownList: renown }),
    23089: record({ seekerId: long, seekerName: text, recordId: long, assisType: varint, renownList: renown }),
    /** 1 new, 2 withdrawn, 3 changed */
    23091: record({ type: varint, infos: call }),
    23108: optional(record({ itemBean: records(itemCount) })),
    /** The guild's quiz: its question, until `end` in server seconds. */
    23111: record({ index: varint, total: varint, question: text, end: varint }),
    23113: bool,
    23114: records(record({ name: text, score: varint })),
    /** Dishes that right answers have brought to the table. */
    23124: varint,
    /** Guilds that offer an alliance. */
    23122: records(record({ unionId: long, unionName: text })),
    23125: record({ wars: pact, alliances: pact }),
    /** Expansions bought. */
    23129: varint,
  },
});

// Chat lines, announcements, the view of another player.
import { list, long, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { seenPiece } from './items.ts';
import { sword } from './sevenStar.ts';
import { skillBean } from './skill.ts';

/** Another player's role or hero. */
const role = record({
  name: text,
  sex: varint,
  career: varint,
  level: varint,
  /** Rows of `cm.rein`, `cm.junxian`, `cm.ring`, `cm.treasure` and `cm.qiege`. */
  rein: varint,
  fenghao: varint,
  windId: varint,
  xuemo: varint,
  jingang: varint,
  strengthenSpellLevel: varint,
  fashionCloth: varint,
  fashionWeapon: varint,
  equipItemBeanList: records(seenPiece),
  lbList: records(seenPiece),
  artifactList: records(seenPiece),
  shengxiaoList: records(seenPiece),
  killGodEquipList: records(seenPiece),
  brokenMagicEquipList: records(seenPiece),
  skillList: records(skillBean),
  strengthList: list(varint),
  godCastList: records(record({ type: varint, level: varint })),
  refineList: records(record({ equipSlot: varint, refileLevel: varint })),
  niePanInfoList: records(record({ subType: varint, level: varint, fightPower: varint })),
  niePanZengFuBeans: records(record({ subType: varint, level: varint })),
  castSoulEquipList: records(record({ type: varint, level: varint, exp: varint })),
});

/** A membership of the platform. */
export const member = record({ level: varint, isMember: varint, luxury: varint, yearPay: varint });
/** Without a sender it is the system that speaks, and its text may hold font tags. */
export const chatLine = record({
  type: varint,
  content: text,
  itemInfoBeans: records(seenPiece),
  otherMsgBean: optional(
    record({ sendUid: long, sendName: text, targetUid: long, targetName: text, worldBossRank: varint, fakeVipLv: varint }),
  ),
  bean: optional(member),
  extraBean: optional(member),
  /** What was thrown, 0 for no dice. */
  diceNum: varint,
});
/** Somebody to talk to in private. */
const partner = record({ uid: long, name: text, career: varint, level: varint, online: varint });

export const Chat = module({
  id: 6,
  name: 'ChatModel',
  requests: {
    /** addressee or zero, channel, text, instances, worn slots */
    say: [3, long, varint, text, list(long), list(varint)],
    /** player, body */
    lookUp: [6, long, varint],
    /** announcement, item, box */
    announce: [14, varint, varint, varint],
    /** name */
    findPartner: [15, text],
    askPartners: [17],
  },
  replies: {
    6004: chatLine,
    6007: record({ roleType: varint, roleInfoBean: optional(role), sevenStarBeans: records(sword) }),
    /** An announcement's number, then what its text names. */
    6008: list(text),
    /** What was said before, the oldest first. */
    6010: record({ pulledMsgs: records(chatLine) }),
    6013: text,
    6016: partner,
    6018: records(partner),
    6019: long,
    /** Server seconds before which the player may not write again. */
    6020: varint,
  },
});

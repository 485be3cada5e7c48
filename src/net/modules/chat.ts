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

export const Chat = module({
  id: 6,
  name: 'ChatModel',
  requests: {
    /** addressee or zero, channel, text, instances, worn slots */
    send3: [long, varint, text, list(long), list(varint)],
    /** player, body */
    send6: [long, varint],
    /** announcement, item, box */
    send14: [varint, varint, varint],
  },
  replies: { 6007: record({ roleType: varint, roleInfoBean: optional(role), sevenStarBeans: records(sword) }) },
});

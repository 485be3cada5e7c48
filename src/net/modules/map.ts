// The scene: who and what is in view, steps, death and revival, drops.
import { bool, byte, list, long, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { member } from './chat.ts';
import { sword } from './sevenStar.ts';

const worn = records(record({ equipIndex: varint, itemId: varint }));
const figure = {
  lid: long,
  name: text,
  level: varint,
  career: varint,
  sex: varint,
  x: varint,
  y: varint,
  dir: varint,
  hp: long,
  maxHp: long,
  mp: varint,
  maxMp: varint,
  inner: varint,
  innerMax: varint,
  hudun: varint,
  hudunMax: varint,
  group: varint,
  unionId: long,
  unionName: text,
  masterId: long,
  wing: varint,
  junxian: varint,
  gray: bool,
  punishmentNum: varint,
  fashions: records(record({ fashionType: varint, fashionId: varint })),
  equips: worn,
  buffs: records(record({ bid: varint, cfgId: varint, endTime: varint, param: varint })),
  sevenStarBeans: records(sword),
};
export const hero = record(figure);
export const player = record({
  ...figure,
  camp: varint,
  asuramId: long,
  zhenfaId: varint,
  assistState: varint,
  assistTargetId: long,
  /** Memberships of the platform, the second for some channels, and the level of that of its game hall. */
  bean: optional(member),
  extraBean: optional(member),
  ferro: varint,
});
/** Monsters, summoned minions and pets. */
export const monster = record({
  lid: long,
  monsterId: varint,
  hp: long,
  maxHp: long,
  x: varint,
  y: varint,
  dir: varint,
  masterId: long,
  canSearchCorpse: bool,
  /** Server seconds. */
  nextRecoverHpTime: varint,
});
export const npc = record({ lid: long, nid: varint, mapNpcId: varint, npcName: text, dir: varint, x: varint, y: varint });
/** `dropTime` in seconds, `protectedTime` in milliseconds. */
export const drop = record({
  lid: long,
  itemId: varint,
  x: varint,
  y: varint,
  ownerId: long,
  dropTime: varint,
  protectedTime: varint,
  extraType: list(byte),
  extraValue: list(varint),
  fromX: varint,
  fromY: varint,
});
const groundBuff = record({ lid: long, bufferId: varint, x: varint, y: varint });

export const MapModule = module({
  id: 67,
  name: 'MapModel',
  requests: {
    /** cell, 1 walk or 2 run */
    step: [12, varint, varint, varint],
    /** drop */
    pickUp: [25, long],
    /** 0 */
    leaveWar: [29, varint],
    /** map */
    enter: [31, varint],
    /** 1 in town, 2 on the spot */
    revive: [35, varint],
    /** fight mode */
    setFightMode: [44, varint],
    /** instance, count */
    drop: [46, long, varint],
    dig: [47],
    healForMoney: [54],
    /** drops for the pet */
    letPetPickUp: [69, list(long)],
    /** map */
    askBossTimes: [74, varint],
    /** encouragement for 1 gold, 2 diamonds */
    encourage: [90, varint],
    /** what lies there or has fallen: begins to gather or search it; none breaks off */
    gather: [91, long],
  },
  replies: {
    67001: record({ mapId: varint, x: varint, y: varint }),
    67002: record({
      addPlayers: records(player),
      addheros: records(hero),
      addMonsters: records(monster),
      addNpcs: records(npc),
      addItems: records(drop),
      addSlaves: records(monster),
      addPets: records(monster),
      addEvents: records(record({ eventId: varint, lid: long, x: varint, y: varint })),
      addBuffers: records(groundBuff),
      exitIdList: list(long),
    }),
    67003: long,
    67004: record({ lid: long, x: varint, y: varint, mode: varint }),
    67005: record({ lid: long, x: varint, y: varint, moveBack: varint }),
    67006: record({ lid: long, updateList: records(record({ updateType: varint, value: long })) }),
    67007: record({ objType: varint, lid: long, fashionType: varint, fashionId: varint }),
    67008: record({ objType: varint, lid: long, wing: varint }),
    67009: record({ lid: long, sevenStarBeans: records(sword) }),
    67010: record({ lid: long, roleType: varint, junxianLevel: varint }),
    67011: record({ canRole: varint, rId: long, sex: varint }),
    67013: record({ lid: long, campType: varint }),
    67014: record({ lid: long, state: varint, assistTargetId: long }),
    67015: record({ rid: long, hid: long, curNum: varint, isGray: bool }),
    67016: record({ lid: long, canSearchCorpse: bool }),
    67017: groundBuff,
    67018: record({
      dieCount: varint,
      killerName: text,
      autoReliveTime: varint,
      leftFreeReliveCount: varint,
      currentDieCount: varint,
    }),
    67019: record({ lid: long, hp: long, x: varint, y: varint }),
    67020: record({ bossId: long, lid: long, name: text, sex: varint, unionName: text }),
    67021: record({ objType: varint, lid: long, equips: worn }),
    67022: varint,
    /** When the bosses of the map are back, in seconds. */
    67075: records(record({ monsterId: varint, reliveTime: varint })),
    /** Gathering or searching it has ended. */
    67081: long,
    /** How long the training room is open, in server seconds. */
    67082: varint,
    /** When the leader will be well again, in server seconds; 0 when it fights on. */
    67083: record({ lid: long, nextRecoverHpTime: varint }),
    67080: record({ guwuTimes: varint, myGoldTimes: varint, myDiamondCount: varint }),
  },
});

// The player's role: attributes, experience, settings, rebirth, career.
import { bool, type Field, list, long, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

/** Type i of the first list has value i of the second. */
const attributes = record({ attributeType: list(varint), attributeValue: list(long) });
const setting = record({ id: varint, state: varint, state1: varint, value: varint, value2: varint });
/** A part of a setting: −1, like an absent one, leaves it as it is. */
const kept: Field<number, number | boolean> = {
  ...varint,
  write: (to, value) => to.writeVarInt(Number(value ?? -1)),
};

export const Role = module({
  id: 8,
  name: 'RoleModel',
  requests: {
    /** body */
    askRebirth: [6, varint],
    /** body */
    rebirth: [9, varint],
    /** rebirth material, count; it is made of essence */
    makeMaterial: [11, varint, varint],
    /** rebirth material, count; it becomes essence */
    dissolveMaterial: [13, varint, varint],
    /** setting, state, state1, value, value2 */
    keepSetting: [23, varint, kept, kept, kept, kept],
    claimOffline: [38],
    askBlessing: [46],
    /** career */
    changeCareerByCard: [48, varint],
    /** career */
    changeCareer: [52, varint],
    askCareerChange: [53],
    /** amount, rate */
    drawExperience: [57, varint, varint],
  },
  replies: {
    8001: record({
      uid: long,
      name: text,
      career: varint,
      sex: varint,
      level: varint,
      exp: long,
      power: long,
      attr: optional(attributes),
      unionId: long,
      asuramId: long,
    }),
    8002: record({ roleType: varint, attr: optional(attributes), power: long }),
    8003: record({ roleType: varint, logAction: varint, curExp: long, nextAddExpTime: varint }),
    8004: record({ roleType: varint, curLevel: varint, curExp: long, levelPower: varint }),
    8005: record({ roleType: varint, cfgId: varint, reinNum: varint, fightValue: varint }),
    8007: record({ level: varint, exp: varint }),
    8008: records(setting),
    /** A star point was lit, 1, or its lighting failed. */
    8010: varint,
    8024: setting,
    /** What was earned offline: for how many seconds, the gains, and how often which monster fell. */
    8039: record({ seconds: varint, rewards: records(itemCount), kills: records(record({ monsterId: varint, count: varint })) }),
    /** The dragon's blessing, 1 while it lasts, and its end in server seconds. */
    8047: record({ shenlong: varint, endTime: varint }),
    /** How often the career may still be changed, and from when on in server seconds. */
    8054: record({ leftConvertCount: varint, cdEndTime: varint }),
    /** What lies in the experience bank. */
    8058: long,
    /** An experience buff runs. */
    8059: bool,
  },
});

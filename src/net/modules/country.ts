// The nation war.
import { bool, long, nothing, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

/**
 * Only `topPlayerInfoList` of 201010 uses this. It holds no player id and no name, so an entry
 * can't be matched by its own fields to a row of `playerList`, which has both.
 */
const look = record({
  sex: varint,
  level: varint,
  career: varint,
  cloth: varint,
  weapon: varint,
  wing: varint,
  fashionCloth: varint,
  fashionWing: varint,
  fashionWeapon: varint,
  douLi: varint,
  dunPai: varint,
  veil: varint,
});
/**
 * Both lists of 201022 share this shape, so a changed field touches the ranking and the office
 * history together. Unlike `look` it says who the player is, through `rid` and `name`.
 */
const office = record({
  rid: long,
  name: text,
  career: varint,
  sex: varint,
  atkValue: long,
  lv: varint,
  cloth: varint,
  weapon: varint,
  wing: varint,
  fc: varint,
  fwin: varint,
  fwea: varint,
  douLi: varint,
  dp: varint,
  veil: varint,
});
/**
 * 201018 brings a list of these, 201019 one or none, so whoever reads 201019 has to cope with its
 * absence.
 */
const called = record({ mUid: long, mid: varint, x: varint, y: varint });

/**
 * Requests and replies draw on one run of numbers, and none is used on both sides: `askRanking` is
 * 21 and 201022 is message 22. 201016 has no body, so its arrival is all it tells.
 */
export const Country = module({
  id: 201,
  name: 'CountryModel',
  requests: {
    signUp: [1],
    /** camp */
    chooseCamp: [3, varint],
    askCities: [4],
    askCamps: [6],
    enterWar: [8],
    askCamp: [9],
    /** player, office */
    appoint: [11, long, varint],
    drawSalary: [13],
    /** announcement */
    publish: [14, text],
    askRanking: [21],
    askOfficers: [23],
  },
  replies: {
    201002: record({
      hasAttend: bool,
      campNumber: varint,
      beginTimes: varint,
      attendEndTimes: varint,
      selectCampBeginTimes: varint,
      selectCampEndTimes: varint,
      endTimes: varint,
    }),
    201005: records(record({ mapId: varint, camp: varint, event: varint })),
    201007: records(record({ camp: varint, cityCount: varint, totalScore: varint })),
    201010: record({
      ca: varint,
      kn: text,
      an: text,
      hasDraw: bool,
      topPlayerInfoList: records(look),
      playerList: records(record({ rid: long, na: text, lv: varint, ca: varint, po: varint, ol: bool })),
    }),
    201012: record({ rid1: long, po1: varint, rid2: long, po2: varint }),
    201015: text,
    201016: nothing,
    201017: record({ lid: long, ownerCamp: varint }),
    201018: records(called),
    201019: optional(called),
    201020: long,
    201022: record({ rankInfoList: records(office), officeHistoryList: records(office) }),
    /** Whoever holds an office in any camp. */
    201024: records(record({ ca: varint, po: varint, na: text, lv: varint, power: long })),
  },
});

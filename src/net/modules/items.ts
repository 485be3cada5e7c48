// The records of single items, which the messages of many modules hold.
import { byte, list, long, optional, record, records, text, varint } from '../fields.ts';

/** Where an item came from, with the names that its text needs. */
export const fromBean = record({ type: varint, params: list(text) });
export const itemCount = record({ itemId: varint, count: varint });

/** What an item wants done before it can be used. */
export const goal = record({ current: varint, target: varint });
/** What an item has taken in of the experience of its owner; it can be used once it is full. */
export const extraExp = record({ current: long, target: long });

/** What was rolled for a single piece. */
export const attributes = record({ attributeType: list(varint), attributeValue: list(varint) });
const hole = record({ mingWenId: varint, setTime: long });
const beans = {
  fromBean: optional(fromBean),
  bestAttBean: optional(attributes),
  jiPinBean: optional(attributes),
  itemStarBean: optional(record({ level: varint })),
  healStoneBean: optional(record({ current: varint, max: varint })),
};
const inscriptions = optional(record({ mingwen1: optional(hole), mingwen2: optional(hole), mingwen3: optional(hole) }));

/** An item in a bag. */
export const item = record({
  lid: long,
  itemId: varint,
  count: varint,
  gridIndex: varint,
  bind: byte,
  time: varint,
  business: varint,
  devour: varint,
  extraType: list(byte),
  extraValue: list(varint),
  ...beans,
  goals: records(goal),
  extraExp: optional(extraExp),
  refineSoulLevel: varint,
  jingLianLevel: varint,
  mingWenListBean: inscriptions,
  stoneLevel: varint,
});

const place = { index: varint, lid: long, itemId: varint, time: varint, bind: byte, improveLevel: varint };
const built = { ...beans, refineSoulLevel: varint, jingLianLevel: varint, mingWenListBean: inscriptions };
/** A worn piece by its server slot; `extraVlaue` is spelt as its readers do. */
export const worn = record({ ...place, extraType: list(byte), extraVlaue: list(varint), ...built });
/** The same of the families that have their own messages. */
const familyPiece = record({ ...place, extraType: list(byte), extraValue: list(varint), ...built });
/** What another player is seen to wear; `subtype` is the slot, too. */
export const seenPiece = record({ ...place, subtype: varint, extraType: list(byte), extraValue: list(varint), ...built });

export const wornPieces = records(worn);
/** A slot that changed; without a piece it is empty now. */
export const wornChange = record({ equipIndex: varint, changeEquip: optional(worn) });
export const wornChanges = records(wornChange);
/** A family of the player (`objType` 1) or the hero: all pieces, and changes. */
export const familyLists = records(record({ objType: varint, equips: records(familyPiece) }));
export const familyChanges = record({
  objType: varint,
  equipChange: records(record({ equipIndex: varint, changeEquip: optional(familyPiece) })),
});

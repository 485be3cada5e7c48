// The records of single items, which the messages of many modules hold.
import { byte, list, long, optional, record, records, text, varint } from '../fields.ts';

/** Where an item came from, with the names that its text needs. */
export const fromBean = record({ type: varint, params: list(text) });
export const itemCount = record({ itemId: varint, count: varint });

/** What an item wants done before it can be used. */
export const goal = record({ current: varint, target: varint });

const attributes = record({ attributeType: list(varint), attributeValue: list(varint) });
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
  refineSoulLevel: varint,
  jingLianLevel: varint,
  mingWenListBean: inscriptions,
  stoneLevel: varint,
});

/** A worn piece by its server slot; `extraVlaue` is spelt as its readers do. */
export const worn = record({
  index: varint,
  lid: long,
  itemId: varint,
  time: varint,
  bind: byte,
  improveLevel: varint,
  extraType: list(byte),
  extraVlaue: list(varint),
  ...beans,
  refineSoulLevel: varint,
  jingLianLevel: varint,
  mingWenListBean: inscriptions,
});

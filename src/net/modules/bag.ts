// Bag, warehouse, recycling and the use of items.
import { bool, byte, list, long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { extraExp, goal, item } from './items.ts';

export const inscription = record({ lid: long, mingWenId: varint, gridIndex: varint, bind: byte });
export const card = record({ lid: long, itemId: varint, count: varint, business: varint, gridIndex: varint });

const book = record({ lid: long, itemId: varint, count: varint, gridIndex: varint });

/** The action of a change that was lying on the ground. */
export const PICKED_UP = 28;

export const Bag = module({
  id: 10,
  name: 'BagModel',
  requests: {
    /** count, item id, instance, parameter */
    use: [4, varint, varint, long, varint],
    /** instances, kind */
    recycle: [7, list(long), varint],
    /** with whom; who asked, accepted or not */
    askForTrade: [13, long],
    answerTrade: [14, long, bool],
    /** amount */
    offerGold: [16, long],
    /** locked or open again */
    lockOffer: [17, bool],
    agree: [20],
    askWarehouse: [21],
    /** instance, position, count */
    store: [24, long, varint, varint],
    /** instance, position, count */
    takeOut: [25, long, varint, varint],
    leaveTrade: [26],
    /** instance, item id, count */
    offer: [29, long, varint, varint],
    /** instance, position */
    move: [33, long, varint],
    tidy: [34],
    /** group or −1, on */
    switchRecycling: [36, varint, bool],
    takePrize: [46],
    tidyInscriptions: [52],
    /** instance, position */
    moveInscription: [53, long, varint],
    tidyCards: [61],
    tidyBooks: [64],
  },
  replies: {
    10002: record({
      emptyGridCount: varint,
      maxGridCount: varint,
      addGridCount: varint,
      coinList: records(record({ itemId: varint, count: long })),
      itemList: records(item),
    }),
    10003: record({ action: varint, itemList: records(item), removedIdList: list(long) }),
    10008: record({ addGridCount: varint, emptyGridCount: varint, maxGridCount: varint }),
    /** Who asks for a trade. */
    10009: records(record({ uid: long, name: text })),
    /** Inscriptions that came or changed; all of them. */
    10010: record({ mingWenList: records(inscription), removedIdList: list(long) }),
    10011: record({ mingWenList: records(inscription) }),
    /** How often the items with a limit were used. */
    10012: records(record({ globalId: varint, useNum: varint })),
    /** What was drawn: the box, the prize's place in its list from 1, how to announce it. */
    10015: record({ itemId: varint, count: varint, cfgId: varint, announceId: varint }),
    /** How a trade stands: with whom, the gold that both offer, whose offer is locked, who has agreed. */
    10019: record({
      ...{ uid: long, name: text, level: varint, gold: long, theirGold: long },
      ...{ locked: bool, theirLocked: bool, agreed: bool, theirAgreed: bool },
    }),
    /** The warehouse: all of it, a change, its size. */
    10022: record({ maxGridCount: varint, itemList: records(item) }),
    10023: record({ itemList: records(item), removedIdList: list(long) }),
    10027: record({ maxGridCount: varint }),
    /** What one side offers in a trade. */
    10030: record({ uid: long, itemList: records(item) }),
    /** An item that lacks. */
    10031: varint,
    /** The groups that are recycled by themselves; −1 is the switch for all. */
    10037: list(varint),
    10040: varint,
    /** Progress of an item that wants monsters killed. */
    10042: record({ lid: long, goals: records(goal) }),
    /** The trade is over; true when things changed hands. */
    10044: bool,
    10047: record({ expiredTime: varint }),
    10048: varint,
    10049: varint,
    /** Automatic recycling is paid until then, in server seconds. */
    10050: varint,
    10051: record({ lid: long, extraExp }),
    /** Warrior cards that came or changed; all of them. */
    10059: record({ action: varint, cardFragList: records(card), removedIdList: list(long) }),
    10060: record({ emptyGridCount: varint, maxGridCount: varint, cardFragList: records(card) }),
    /** War-skill books that came or changed; all of them. */
    10062: record({ action: varint, wuShuList: records(book), removedIdList: list(long) }),
    10063: record({ emptyGridCount: varint, maxGridCount: varint, wuShuList: records(book) }),
  },
});

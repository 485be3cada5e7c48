// Warrior cards: their levels, stars, line-up and equipment.
import { list, long, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { fromBean } from './items.ts';

/** Prices are "id#n&id#n"; what is at its end has no next step. */
const owned = record({
  lid: long,
  itemId: varint,
  level: varint,
  star: varint,
  attribute: text,
  nextAttribute: text,
  cost: text,
  resetCost: text,
});
const piece = { itemId: varint, lid: long, fromBean: optional(fromBean) };

export const Cardstar = module({
  id: 202,
  name: 'CardstarModel',
  requests: {
    /** card */
    raiseLevel: [1, long],
    /** card */
    raiseStar: [2, long],
    /** card, slot */
    placeCard: [7, long, varint],
    /** card */
    resetCard: [9, long],
  },
  replies: {
    202003: owned,
    202004: record({ roleId: long, equipList: records(record({ index: varint, ...piece })) }),
    202005: record({ roleId: long, equipIndex: varint, changeEquip: optional(record(piece)) }),
    202006: records(owned),
    202008: list(long),
    202010: owned,
  },
});

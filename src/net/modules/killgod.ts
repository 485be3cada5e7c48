// God-slaying equipment.
import { byte, list, long, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { fromBean } from './items.ts';

const piece = record({
  index: varint,
  lid: long,
  itemId: varint,
  time: varint,
  bind: byte,
  extraType: list(byte),
  extraValue: list(varint),
  fromBean: optional(fromBean),
});

export const Killgod = module({
  id: 187,
  name: 'KillgodModel',
  requests: {},
  replies: {
    187001: record({ killGodBean: optional(record({ equipIndex: varint, changeEquip: optional(piece) })), objType: varint }),
    187002: record({ killGodList: records(piece), heroKillGodList: records(piece) }),
  },
});

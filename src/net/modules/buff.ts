// Buffs of everybody in view, and the icons of one's own.
import { list, long, record, varint } from '../fields.ts';
import { module } from '../module.ts';

const buff = record({ lid: long, buffId: varint, bid: varint, endTime: varint, buffCdEndTime: varint, param: varint });
const icon = record({ objType: varint, buffId: varint });

export const Buff = module({
  id: 70,
  name: 'BuffModel',
  requests: {},
  replies: {
    70001: record({ lid: long, bid: varint }),
    70002: buff,
    70003: buff,
    70004: record({ buffIdList: list(varint), heroBuffIdList: list(varint) }),
    70005: icon,
    70006: icon,
    70007: buff,
  },
});

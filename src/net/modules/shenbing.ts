// Divine weapons of fragments, and composing what they are made of.
import { bool, list, long, optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { fromBean } from './items.ts';

const fragment = record({ index: varint, itemId: varint, equipId: long, fromBean: optional(fromBean) });

export const Shenbing = module({
  id: 222,
  name: 'ShenbingModel',
  requests: {
    /** instances, recipe */
    compose: [8, list(long), varint],
  },
  replies: {
    222001: record({
      shenBingList: records(record({ index: varint, isUse: bool, power: varint, fragmentList: records(fragment) })),
      powerHistory: varint,
    }),
    222002: record({ index: varint, isUse: bool, powerCurrent: varint, powerHistory: varint }),
    /** An empty place has item id 0. */
    222003: record({ index: varint, power: varint, fragmentInfo: optional(fragment) }),
    /** What was composed. */
    222009: varint,
  },
});

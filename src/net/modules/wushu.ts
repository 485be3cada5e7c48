// Books of war skills.
import { optional, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const book = record({ solt: varint, wuShuId: varint, isLocking: varint });

export const Wushu = module({
  id: 80,
  name: 'WushuModel',
  requests: {
    /** body */
    ask: [1, varint],
    /** body, page, book */
    practise: [3, varint, varint, varint],
    /** body, page, slot */
    lock: [6, varint, varint, varint],
    /** body, page */
    use: [9, varint, varint],
  },
  replies: {
    80002: record({ roleType: varint, applyType: varint, roleWuShuBean: records(record({ type: varint, wuShuInfoBeans: records(book) })) }),
    80005: varint,
    80007: record({ type: varint, roleType: varint, solt: varint }),
    80008: record({ state: varint, type: varint, roleType: varint, wuShuPracticeBean: optional(book) }),
    80010: record({ roleType: varint, type: varint }),
  },
});

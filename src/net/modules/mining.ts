// Mining.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

export const Mining = module({
  id: 207,
  name: 'MiningModel',
  requests: {
    /** mine */
    send1: [varint],
    send3: [],
    /** 1 dig or 2 refresh */
    send4: [varint],
    send6: [],
  },
  replies: {
    207002: record({
      mineList: records(record({ index: varint, mineId: varint, digState: varint })),
      luckyValue: varint,
      digNum: varint,
      refreshNum: varint,
    }),
    207005: record({ buyDigNum: varint, buyRefreshNum: varint }),
    207007: records(itemCount),
  },
});

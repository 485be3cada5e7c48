// Mining.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

export const Mining = module({
  id: 207,
  name: 'MiningModel',
  requests: {
    /** mine */
    dig: [1, varint],
    refresh: [3],
    /** 1 dig or 2 refresh */
    buy: [4, varint],
    ask: [6],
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

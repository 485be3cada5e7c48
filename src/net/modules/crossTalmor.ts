// The castle siege across servers.
import { long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

/** One of a castle's lords, as they are dressed. */
export const lord = record({
  ...{ name: text, sex: varint, weapon: varint, cloth: varint },
  ...{ dunPai: varint, douLi: varint, veil: varint },
});

export const CrossTalmor = module({
  id: 214,
  name: 'CrossTalmorModel',
  requests: {
    askCastle: [1],
    /** reward */
    claim: [3, varint],
  },
  replies: {
    /** The ranks are those of the last siege. */
    214002: record({
      unionName: text,
      leaders: records(lord),
      ranks: records(record({ rank: varint, unionId: long, unionName: text, score: varint })),
    }),
  },
});

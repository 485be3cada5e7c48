// The race on the fairy island.
import { bool, list, long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Fairyisland = module({
  id: 197,
  name: 'FairyislandModel',
  requests: {
    /** reward */
    send3: [varint],
  },
  replies: {
    /** `pointMum`: strongholds held. */
    197001: record({
      unionInfos: records(record({ rank: varint, unionName: text, pointMum: varint, score: varint })),
      isEnd: bool,
    }),
    197002: record({ personScore: varint, hasReward: list(varint) }),
    /** State 2 is taken. */
    197004: records(record({ cfgId: varint, state: varint, unionId: long, unionName: text })),
  },
});

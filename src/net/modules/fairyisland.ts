// The race on the fairy island.
import { bool, list, long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

export const Fairyisland = module({
  id: 197,
  name: 'FairyislandModel',
  requests: {
    /** reward */
    claim: [3, varint],
  },
  replies: {
    /** `pointMum`: strongholds held. */
    197001: record({
      unionInfos: records(record({ rank: varint, unionName: text, pointMum: varint, score: varint })),
      isEnd: bool,
      /** What it has brought, at the end. */
      rewardList: records(itemCount),
    }),
    197002: record({ personScore: varint, hasReward: list(varint) }),
    /** State 2 is taken. `occupyTime`: when the player will have taken it, in server milliseconds; zero for whoever doesn't stand there. */
    197004: records(record({ cfgId: varint, state: varint, unionId: long, unionName: text, occupyTime: long })),
  },
});

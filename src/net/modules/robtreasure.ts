// Treasure robbing and spirit treasures.
import { byte, list, long, optional, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { fromBean, itemCount } from './items.ts';

const piece = record({
  index: varint,
  uniqueId: long,
  itemId: varint,
  extraType: list(byte),
  extraValue: list(varint),
  fromBean: optional(fromBean),
});

export const Robtreasure = module({
  id: 50,
  name: 'RobtreasureModel',
  requests: {},
  replies: {
    50002: record({ fragmentList: records(record({ fragmentId: varint, count: varint })), endTime: varint }),
    50004: records(record({ roleId: long, isFake: varint, name: text, sex: varint, level: varint, rein: varint, fightPower: varint })),
    50009: record({
      rewardBeanList: records(
        record({ instanceResult: varint, result: varint, basicReward: records(itemCount), reward: records(itemCount) }),
      ),
      isFive: varint,
    }),
    50011: record({ result: varint, count: varint, energyDanNum: varint, basicReward: records(itemCount), rewardList: records(itemCount) }),
    50017: record({ lingBaoBean: optional(piece), objType: varint }),
    50019: record({ lingBaoList: records(piece), heroLingBaoList: records(piece) }),
  },
});

// The hero companion.
import { bool, list, long, optional, record, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Hero = module({
  id: 22,
  name: 'HeroModel',
  requests: {
    /** career, sex */
    summon: [2, varint, varint],
    /** out or back */
    callOut: [3, bool],
    /** career */
    changeCareer: [5, varint],
    /** fight mode 1 to 3 */
    setMode: [6, varint],
    /** target, zero for none */
    setTarget: [8, long],
  },
  replies: {
    22001: record({
      heroId: long,
      power: long,
      attr: optional(record({ attributeType: list(varint), attributeValue: list(long) })),
      hp: long,
      mp: varint,
      innerPower: varint,
      name: text,
      level: varint,
      reinLevel: varint,
      career: varint,
      sex: varint,
      exp: long,
      titleId: varint,
      fashionId: varint,
      fashionWingId: varint,
      fashionFootMark: varint,
      huanwu: varint,
      huiji: varint,
      fashionMount: varint,
    }),
    22004: record({ fight: bool, nextCanCallToFightTime: varint }),
    22007: varint,
    22009: long,
  },
});

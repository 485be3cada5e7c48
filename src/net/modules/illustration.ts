// The book of monsters.
import { list, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

/** How far a group's hunt has come. */
const progress = record({ group: varint, value: varint });
const ranked = records(record({ rank: varint, name: text, value: varint }));

export const Illustration = module({
  id: 76,
  name: 'IllustrationModel',
  requests: {
    /** body, row */
    raise: [2, varint, varint],
    /** group */
    askRanking: [6, varint],
  },
  replies: {
    76001: record({ roleType: varint, illustrationIdList: list(varint), monsterId: varint, progressList: records(progress) }),
    76003: record({ roleType: varint, illustrationId: varint, progressList: records(progress) }),
    /** The monster to hunt. */
    76005: varint,
    76007: record({ rankData: ranked, heroRankData: ranked }),
  },
});

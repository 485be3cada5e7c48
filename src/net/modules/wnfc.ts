// The fight of the guilds for the 鸿蒙灵气.
import { long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

const stages = {
  /** The reward that comes next. */
  stage: varint,
  /** The last one that was claimed. */
  alreadyStage: varint,
};

export const Wnfc = module({
  id: 226,
  name: 'WnfcModel',
  requests: {
    /** the next one */
    claim: [5],
  },
  replies: {
    226001: records(record({ rank: varint, unionId: long, unionName: text, score: varint })),
    /** What a newcomer has. */
    226002: record({ score: varint, ...stages }),
    /** Who carries the prize, zero while it lies somewhere. */
    226003: long,
    /** The own points. */
    226004: varint,
    226006: record(stages),
    /** How often the prize has made the player stronger. */
    226007: varint,
    /** Where the prize is; without a name nobody carries it. */
    226008: record({ name: text, x: varint, y: varint }),
  },
});

// The battle for strongholds.
import { bool, long, nothing, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Stronghold = module({
  id: 144,
  name: 'StrongholdModel',
  requests: {},
  replies: {
    144006: record({
      playerInfoBeans: records(record({ rid: long, name: text, team: varint, killCount: varint, score: varint })),
      end: bool,
    }),
    /** Somebody takes a stronghold of that team, 0 for nobody's; in milliseconds. */
    144010: record({ belong: varint, targetProcess: varint, process: varint }),
    144011: nothing,
    144012: nothing,
  },
});

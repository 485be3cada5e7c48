// The battle for strongholds.
import { bool, long, nothing, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

export const Stronghold = module({
  id: 144,
  name: 'StrongholdModel',
  requests: {
    buyFight: [7],
  },
  replies: {
    /** Whose each stronghold is: a team, 0 for nobody. */
    144001: records(record({ lid: varint, belong: varint })),
    144006: record({
      playerInfoBeans: records(record({ rid: long, name: text, team: varint, killCount: varint, score: varint })),
      end: bool,
      /** What it has brought, at the end. */
      itemBean: records(itemCount),
    }),
    144008: record({ matchState: varint, leftCount: varint, fights: varint, wins: varint, score: varint, buyCount: varint }),
    /** Somebody takes a stronghold of that team, 0 for nobody's; in milliseconds. */
    144010: record({ belong: varint, targetProcess: varint, process: varint }),
    144011: nothing,
    144012: nothing,
  },
});

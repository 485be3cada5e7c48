// Bounty bosses.
import { bool, list, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Xuanshang = module({
  id: 108,
  name: 'XuanshangModel',
  requests: {
    /** bounty */
    claim: [2, varint],
    /** list */
    ask: [3, varint],
    askPins: [6],
    /** 1 a kind of leader, 2 a dark hall; which, pinned */
    pin: [8, varint, varint, bool],
  },
  replies: {
    108001: records(record({ type: varint, killInfoList: list(varint), hasDraw: bool })),
    108004: record({ countList: records(record({ mapId: varint, count: varint, isAlive: varint })), type: varint }),
    108005: records(record({ mapId: varint, bossInfo: records(record({ monsterId: varint, reliveTime: varint })) })),
    108007: records(record({ totalCount: varint, liveCount: varint, type: varint })),
    108009: record({ sortTypeList: list(varint), mapPlaySortTypeList: list(varint) }),
    108011: record({ hasMonster: varint, x: varint, y: varint }),
    108012: record({ countList: records(record({ mapId: varint, monsterId: varint, count: varint })), type: varint }),
  },
});

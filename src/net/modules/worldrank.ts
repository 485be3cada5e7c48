// The world boss across servers.
import { long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

export const Worldrank = module({
  id: 206,
  name: 'WorldrankModel',
  requests: {
    /** panel */
    askRanking: [1, varint],
    strike: [6],
    ask: [7],
    buyStrike: [8],
  },
  replies: {
    206002: record({
      panelType: varint,
      selfHurt: long,
      selfRank: varint,
      rankBean: records(record({ roleName: text, rank: varint, sid: varint, hurt: long, serverName: text })),
    }),
    206003: long,
    206004: record({ duplicateId: varint, itemBean: records(itemCount), hurt: long }),
    206005: record({
      duplicateId: varint,
      historyMaxHurt: long,
      group: long,
      duplicateLeftCount: varint,
      duplicateLeftBuyCount: varint,
      remainingTime: varint,
      career: varint,
      lastOpenServerDay: varint,
    }),
  },
});

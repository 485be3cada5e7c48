// The world boss across servers.
import { long, record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';
import { itemCount } from './items.ts';

export const Worldrank = module({
  id: 206,
  name: 'WorldrankModel',
  requests: {
    /** panel */
    send1: [varint],
    send6: [],
    send7: [],
    send8: [],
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

// Gifts for the members of host platforms.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';
import { member } from './chat.ts';

/** `status`: 0 not met, 1 to be claimed, 2 claimed. */
const gift = record({ giftId: varint, status: varint });
const pages = records(record({ page: varint, gifts: records(gift) }));

export const Platformgift = module({
  id: 139,
  name: 'PlatformgiftModel',
  requests: {
    /** gift */
    claim: [2, varint],
    askOnline: [5],
    /** platform's level */
    tellLevel: [7, varint],
    /** gift */
    claimGift: [11, varint],
    share: [13],
    askMembership: [19],
  },
  replies: {
    139001: pages,
    139003: gift,
    139004: member,
    /** From when each gift for time online can be claimed, in server seconds. */
    139006: records(record({ configId: varint, getTime: varint })),
    139008: varint,
    139009: record({ level: varint, extra: varint, normalLevel: varint }),
    139010: pages,
    139012: gift,
    139018: record({ level: varint, exp: varint }),
  },
});

// Gifts for the members of host platforms.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Platformgift = module({
  id: 139,
  name: 'PlatformgiftModel',
  requests: {
    /** gift */
    send2: [varint],
    send5: [],
    /** platform's level */
    send7: [varint],
    /** gift */
    send11: [varint],
    send13: [],
    send19: [],
  },
  replies: {
    139006: records(record({ configId: varint, getTime: varint })),
    139008: varint,
    139009: record({ level: varint, extra: varint, normalLevel: varint }),
    139014: varint,
    139016: varint,
    139018: record({ level: varint, exp: varint }),
  },
});

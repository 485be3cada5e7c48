// How often personal data was used.
import { record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Privacy = module({
  id: 205,
  name: 'PrivacyModel',
  requests: {
    /** category, range */
    ask: [1, varint, varint],
  },
  replies: {
    205002: record({ group: varint, daysType: varint, count: varint }),
  },
});

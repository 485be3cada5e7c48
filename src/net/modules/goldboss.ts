// The bosses of the golden altar.
import { record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Goldboss = module({
  id: 158,
  name: 'GoldbossModel',
  requests: {
    buyChallenge: [2],
  },
  /** Challenges left, and those bought today. */
  replies: { 158001: record({ count: varint, bought: varint }) },
});

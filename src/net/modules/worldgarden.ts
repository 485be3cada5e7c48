// The bosses of the world's garden.
import { record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Worldgarden = module({
  id: 162,
  name: 'WorldgardenModel',
  requests: {},
  /** Challenges left, and those bought today. */
  replies: { 162001: record({ count: varint, bought: varint }) },
});

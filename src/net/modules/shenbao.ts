// The divine treasure.
import { record, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Shenbao = module({
  id: 200,
  name: 'ShenbaoModel',
  requests: {
    /** body */
    raise: [1, varint],
  },
  replies: {
    200002: record({ roleType: varint, level: varint }),
  },
});

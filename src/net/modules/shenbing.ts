// Composing of divine weapons.
import { list, long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Shenbing = module({
  id: 222,
  name: 'ShenbingModel',
  requests: {
    /** instances, recipe */
    send8: [list(long), varint],
  },
  replies: {},
});

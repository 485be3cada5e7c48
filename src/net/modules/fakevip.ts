// The hub of goals that give VIP levels.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Fakevip = module({
  id: 218,
  name: 'FakevipModel',
  requests: {
    /** level */
    send3: [varint],
  },
  replies: {},
});

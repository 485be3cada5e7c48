// One value of a timed event.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Mkmtimelimit = module({
  id: 192,
  name: 'MkmtimelimitModel',
  requests: {
    unused2: [2, varint],
  },
  replies: {
    192001: varint,
  },
});

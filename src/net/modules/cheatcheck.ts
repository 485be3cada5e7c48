// Reports of moves over the world map.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Cheatcheck = module({
  id: 212,
  name: 'CheatcheckModel',
  requests: {
    /** 1 */
    report: [1, varint],
  },
  replies: {},
});

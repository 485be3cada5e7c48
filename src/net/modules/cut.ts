// The hero's cutting level.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Cut = module({
  id: 216,
  name: 'CutModel',
  requests: {
    raise: [4],
  },
  replies: {
    /** At the login, then after every step. */
    216001: varint,
    216005: varint,
  },
});

// Guardians.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Shouhu = module({
  id: 19,
  name: 'ShouhuModel',
  requests: {
    /** guardian, 0 */
    send2: [varint, varint],
    /** guardian */
    send4: [varint],
    /** guardian */
    send6: [varint],
  },
  replies: {},
});

// The castle siege.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Talmon = module({
  id: 40,
  name: 'TalmonModel',
  requests: {
    /** reward */
    send8: [varint],
    /** what the siege's NPC was asked */
    send14: [varint],
  },
  replies: {},
});

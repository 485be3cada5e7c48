// Teleports.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Deliver = module({
  id: 72,
  name: 'DeliverModel',
  requests: {
    /** row */
    send1: [varint],
    /** map, cell */
    send4: [varint, varint, varint],
  },
  replies: {},
});

// Teleports.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

/**
 * No reply is declared here, so neither request gets an answer through this module.
 */
export const Deliver = module({
  id: 72,
  name: 'DeliverModel',
  requests: {
    /** row */
    travel: [1, varint],
    /** map, cell */
    travelTo: [4, varint, varint, varint],
  },
  replies: {},
});

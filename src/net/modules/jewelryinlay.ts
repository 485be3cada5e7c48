// Gems.
import { long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Jewelryinlay = module({
  id: 112,
  name: 'JewelryinlayModel',
  requests: {
    /** body, gem, its item, socket, position */
    send1: [varint, long, varint, varint, varint],
    /** body, socket, position */
    send2: [varint, varint, varint],
    /** body, position, socket */
    send5: [varint, varint, varint],
    /** body */
    send8: [varint],
  },
  replies: {},
});

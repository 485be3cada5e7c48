// Inscriptions. Place 0 is a worn piece, 1 one in the bag.
import { long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Mingwen = module({
  id: 220,
  name: 'MingwenModel',
  requests: {
    /** body, place, slot, instance, hole */
    send1: [varint, varint, varint, long, varint],
    /** body, place, slot, instance, inscription, hole */
    send2: [varint, varint, varint, long, varint, varint],
    /** body, place, slot, instance, hole, chance bought, its units */
    send3: [varint, varint, varint, long, varint, varint, varint],
  },
  replies: {
    /** 1 unlocked, 2 set, 3 taken out; 0 when taking out has failed. */
    220004: varint,
  },
});

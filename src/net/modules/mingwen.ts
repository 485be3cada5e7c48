// Inscriptions. Place 0 is a worn piece, 1 one in the bag.
import { bool, long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Mingwen = module({
  id: 220,
  name: 'MingwenModel',
  requests: {
    /** body, place, slot, instance, hole */
    openHole: [1, varint, varint, varint, long, varint],
    /** body, place, slot, instance, inscription, hole */
    set: [2, varint, varint, varint, long, varint, varint],
    /** body, place, slot, instance, hole, chance bought, its units */
    takeOut: [3, varint, varint, varint, long, varint, varint, varint],
    /** raw stone */
    cut: [5, long],
  },
  replies: {
    /** Whether taking out has worked. */
    220004: bool,
    /** The inscription that was in the stone, 0 for none. */
    220006: varint,
  },
});

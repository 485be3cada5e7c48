// Soul refining of items.
import { bool, list, long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Soulrefine = module({
  id: 180,
  name: 'SoulrefineModel',
  requests: {
    /** page, instance, slot, body, items that raise the chance */
    refine: [1, varint, long, varint, varint, list(varint)],
  },
  replies: {
    180002: bool,
  },
});

// Taking many items apart.
import { long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Decompose = module({
  id: 217,
  name: 'DecomposeModel',
  requests: {
    /** 3, kind, item, instance, count */
    takeApart: [1, varint, varint, varint, long, varint],
  },
  replies: {
    /** The item that was taken apart. */
    217002: varint,
  },
});

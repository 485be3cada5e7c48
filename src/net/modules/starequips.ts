// Star arms.
import { bool, long, record, varint } from '../fields.ts';
import { module } from '../module.ts';

const result = record({ result: bool, objType: varint });

export const Starequips = module({
  id: 119,
  name: 'StarequipsModel',
  requests: {
    /** the piece, body, the star arm, its sub-type */
    fuse: [1, long, varint, long, varint],
    /** instance, sub-type, body */
    split: [3, long, varint, varint],
  },
  replies: {
    119002: result,
    119004: result,
  },
});

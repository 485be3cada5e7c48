// Awakening of worn pieces.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Awake = module({
  id: 210,
  name: 'AwakeModel',
  requests: {
    /** body, sub-type */
    send4: [varint, varint],
  },
  replies: {},
});

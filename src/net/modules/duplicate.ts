// Instances and trials.
import { long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Duplicate = module({
  id: 71,
  name: 'DuplicateModel',
  requests: {
    /** instance or map */
    send2: [varint],
    send3: [],
    /** match, instance */
    send17: [long, varint],
    /** beast */
    send24: [varint],
    /** instance */
    send44: [varint],
    /** tower kind */
    send62: [varint],
    /** die, face */
    send67: [varint, varint],
    send68: [],
    send71: [],
    send72: [],
    /** instance */
    send73: [varint],
  },
  replies: {},
});

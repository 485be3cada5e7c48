// The lock of the bag.
import { record, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const SecondaryCode = module({
  id: 15,
  name: 'SecondaryCodeModel',
  requests: {
    /** code */
    setCode: [1, text],
    /** old code, new code */
    changeCode: [3, text, text],
    lock: [5],
    /** code */
    unlock: [7, text],
  },
  /** 1 when there is a code, and while the lock is on. */
  replies: { 15002: record({ isSet: varint, state: varint }) },
});

// The lock of the bag.
import { record, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const SecondaryCode = module({
  id: 15,
  name: 'SecondaryCodeModel',
  requests: {
    /** a first code */
    send1: [text],
    /** the old code, the new one */
    send3: [text, text],
    /** locks */
    send5: [],
    /** the code unlocks */
    send7: [text],
  },
  /** 1 when there is a code, and while the lock is on. */
  replies: { 15002: record({ isSet: varint, state: varint }) },
});

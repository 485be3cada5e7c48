// Warrior cards.
import { long, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Cardstar = module({
  id: 202,
  name: 'CardstarModel',
  requests: {
    /** card */
    send1: [long],
    /** card */
    send2: [long],
    /** card, slot */
    send7: [long, varint],
    /** card */
    send9: [long],
  },
  replies: {},
});

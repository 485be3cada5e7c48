// Hours of play for the young, and identities.
import { bool, nothing, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Fcm = module({
  id: 34,
  name: 'FcmModel',
  requests: {
    /** name and number of the identity card */
    identify: [2, text, text],
  },
  replies: {
    /** The player has said who she is, and needs no more warnings. */
    34001: bool,
    /** A warning's number; 0 asks who plays. */
    34003: varint,
    34004: varint,
    34005: varint,
    34006: varint,
    34007: nothing,
    34008: nothing,
  },
});

// Hours of play for the young, and identities.
import { bool, nothing, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Fcm = module({
  id: 34,
  name: 'FcmModel',
  requests: {},
  replies: {
    34001: bool,
    34004: varint,
    34006: varint,
    34007: nothing,
    34008: nothing,
  },
});

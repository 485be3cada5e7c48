// Plays on maps.
import { varint } from '../fields.ts';
import { module } from '../module.ts';

export const Play = module({
  id: 73,
  name: 'PlayModel',
  requests: {
    /** play */
    send3: [varint],
    /** play type */
    send9: [varint],
    /** map, remind */
    send14: [varint, varint],
    /** 1, map */
    send20: [varint, varint],
    send24: [],
  },
  replies: {},
});

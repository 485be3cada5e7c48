// Operating activities.
import { bool, list, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Activity = module({
  id: 4,
  name: 'ActivityModel',
  requests: {
    /** activity, goal type, goal, 1 */
    send1: [varint, varint, varint, varint],
    /** activity group */
    send3: [varint],
    /** activity */
    send27: [varint],
    /** activity */
    send30: [varint],
    /** activity, day */
    send51: [varint, varint],
    send75: [],
    /** period */
    send100: [varint],
    /** row */
    send124: [varint],
    /** exchange */
    send127: [varint],
    /** show type, row */
    send129: [varint, varint],
    /** activity, egg */
    send132: [varint, varint],
    /** goods, count */
    send136: [varint, varint],
    /** activity */
    send138: [varint],
    /** card */
    send140: [varint],
    /** activity, item, count */
    send141: [varint, varint, varint],
    /** die, number */
    send144: [varint, varint],
    /** reward */
    send146: [varint],
    /** event, accepted */
    send147: [varint, bool],
    /** activity, storey, prizes */
    send148: [varint, varint, list(varint)],
    /** activity, storey, slot */
    send150: [varint, varint, varint],
    /** activity */
    send152: [varint],
    /** activity */
    send153: [varint],
    /** name */
    send154: [text],
    /** activity */
    send156: [varint],
    send157: [],
    send159: [],
    send160: [],
    send171: [],
    send173: [],
    send174: [],
    send176: [],
    /** activity, kind, count */
    send178: [varint, varint, varint],
  },
  replies: {},
});

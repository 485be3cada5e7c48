// The guild.
import { list, long, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Union = module({
  id: 23,
  name: 'UnionModel',
  requests: {
    /** name, 1, automatic admission, level */
    send4: [text, varint, varint, varint],
    /** announcement */
    send6: [text],
    /** amount, wish, count */
    send36: [varint, text, varint],
    send72: [],
    /** beast */
    send73: [varint],
    /** beast */
    send75: [varint],
    /** 10, map, kind of monster, monster */
    send85: [varint, varint, varint, long],
    /** record */
    send88: [varint],
    send128: [],
    /** members */
    send130: [list(long)],
  },
  replies: {},
});

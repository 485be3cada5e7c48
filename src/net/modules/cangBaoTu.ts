// Treasure books: a place to dig at, and how many of them can still be opened.
import { list, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const CangBaoTu = module({
  id: 88,
  name: 'CangBaoTuModel',
  requests: {},
  replies: {
    /** The book in use, the places dug with it, and its prizes; state 1 was found. */
    88001: record({
      bookItemid: varint,
      bookDugIndexs: list(varint),
      prizes: records(record({ itemid: varint, count: varint, state: varint })),
    }),
    /** Books left today. */
    88002: varint,
  },
});

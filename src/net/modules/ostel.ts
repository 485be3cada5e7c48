// The fight in the starting town.
import { record, records, text, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Ostel = module({
  id: 234,
  name: 'OstelModel',
  requests: {},
  replies: {
    /** The first places, and the own one, whose `self` is 1. */
    234001: records(record({ rank: varint, name: text, score: varint, self: varint })),
    /** It is nearly over: the end, in server seconds. */
    234002: varint,
  },
});

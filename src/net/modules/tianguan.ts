// The stages of the trials' pass.
import { list, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

export const Tianguan = module({
  id: 174,
  name: 'TianguanModel',
  requests: {
    /** stage */
    enter: [2, varint],
  },
  replies: {
    /** The stage that the player has come to, how often today one can still be cleared with three stars, and the stars of each stage so far. */
    174001: record({ storey: varint, leftCount: varint, stars: list(varint) }),
    /** What the boss of a stage has left. */
    174004: record({ storey: varint, star: varint, itemList: records(record({ itemId: varint, count: varint })) }),
  },
});

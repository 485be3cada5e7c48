// Missed rewards.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/** `index` is a row of `cm.retrieve`. */
const missed = record({ index: varint, leftFindCount: varint });

export const Rewardfind = module({
  id: 109,
  name: 'RewardfindModel',
  requests: {
    /** type, sub-type, 1 bound ingots or 2 gold */
    findAgain: [2, varint, varint, varint],
    /** all: 3 bound ingots or 4 gold */
    findAllAgain: [4, varint],
  },
  replies: { 109001: records(missed), 109003: missed },
});

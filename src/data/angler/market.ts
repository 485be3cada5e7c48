// The dot of the black market, from the first renown that could be spent there until it was visited once in this run.
import { gd } from '../../globals.ts';
import type { Rule } from './Rule.ts';

export const checkfirstBlackHint: Rule = {
  keeps: ['firstBlack', 'firstBlackHint'],
  gate: [540, 0],
  find() {
    const { firstBlack, firstBlackHint } = gd.angler;
    return gd.bag.honour > 0 ? { firstBlackHint: firstBlack || firstBlackHint } : { firstBlack };
  },
};

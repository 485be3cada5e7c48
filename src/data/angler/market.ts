// The dot of the black market, from the first renown that could be spent there until it was visited once in this run.
import { gd } from '../../globals.ts';
import { UIType } from '../../ui/uiTypes.ts';
import type { Rule } from './Rule.ts';

export const checkfirstBlackHint: Rule = {
  keeps: ['firstBlack', 'firstBlackHint'],
  gate: [UIType.blackMarket, 0],
  find() {
    const { firstBlack, firstBlackHint } = gd.angler;
    return gd.bag.honour > 0 ? { firstBlack: false, firstBlackHint: firstBlack || firstBlackHint } : { firstBlack };
  },
};

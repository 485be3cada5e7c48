// Dots of what lies in the bag: things to be used, and better equipment than what is worn.
import { cm, gd } from '../../globals.ts';
import { Logic } from '../../utils/Logic.ts';
import { isWanted } from '../items/offers.ts';
import type { Rule } from './Rule.ts';

export const checkHasItemCanBeUse: Rule = {
  keeps: ['bag_hasItemCanBeUse'],
  find() {
    const { itemList, equipList } = gd.bag;
    const hasUse = itemList.some(({ itemId, lid }) => Logic.check_item_can_be_use(cm.item[itemId], lid));
    return { bag_hasItemCanBeUse: Number(hasUse || equipList.some(isWanted)) };
  },
};

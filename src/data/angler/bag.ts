// Dots of what lies in the bag.
import { cm, gd } from '../../globals.ts';
import { Logic } from '../../utils/Logic.ts';
import type { Rule } from './Rule.ts';

export const checkHasItemCanBeUse: Rule = {
  keeps: ['bag_hasItemCanBeUse'],
  find: () => ({
    bag_hasItemCanBeUse: Number(gd.bag.itemList.some(({ itemId, lid }) => Logic.check_item_can_be_use(cm.item[itemId], lid))),
  }),
};

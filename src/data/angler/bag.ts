// Dots of what lies in the bag.
import { cm, gd } from '../../globals.ts';
import { pending } from '../pending.ts';
import type { Rule } from './Rule.ts';

export const checkHasItemCanBeUse: Rule = {
  keeps: ['bag_hasItemCanBeUse'],
  find: () => ({
    bag_hasItemCanBeUse: Number(gd.bag.itemList.some(({ itemId, lid }) => pending.check_item_can_be_use(cm.item[itemId], lid))),
  }),
};

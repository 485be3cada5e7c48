// Dots of what lies in the bag: things to be used, and better equipment than what is worn.
import { cm, gd } from '../../globals.ts';
import { Logic } from '../../utils/Logic.ts';
import { isWanted } from '../items/offers.ts';
import type { ItemRecord } from '../items/records.ts';
import type { Rule } from './Rule.ts';

/** Whether some lies in the bag, or in its cells from one to before another. */
export function bagCalls(from = 0, to = Number.POSITIVE_INFINITY): boolean {
  const { itemList, equipList } = gd.bag;
  const isThere = ({ gridIndex }: ItemRecord) => gridIndex >= from && gridIndex < to;
  const isUsable = ({ itemId, lid }: ItemRecord) => Logic.check_item_can_be_use(cm.item[itemId], lid);
  return itemList.some((one) => isThere(one) && isUsable(one)) || equipList.some((one) => isThere(one) && isWanted(one));
}
export const checkHasItemCanBeUse: Rule = {
  keeps: ['bag_hasItemCanBeUse'],
  find: () => ({ bag_hasItemCanBeUse: Number(bagCalls()) }),
};

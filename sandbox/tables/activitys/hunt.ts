import { ShowType } from '../../../src/tables/names/showTypes.ts';
import type { Rows } from '../../tables.ts';
import { ENDLESS } from '../activityRow.ts';

/** What shines in the middle, then how many draws for what. */
export const rows: Rows<'activitys'> = {
  2104: {
    id: 2104,
    name: '秘宝寻踪',
    group: 83,
    showType: ShowType.hunt,
    index: 4,
    param: '30204&1|72#1&10|72#10&50|72#45',
    ...ENDLESS,
  },
  2105: {
    id: 2105,
    name: '天下寻宝',
    group: 83,
    showType: ShowType.treasureHunt,
    index: 5,
    param: '30204&1|72#1&10|72#10',
    ...ENDLESS,
  },
};

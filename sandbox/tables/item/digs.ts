import { UseType } from '../../bag/effects.ts';
import { BOOK } from '../../events/digSites.ts';
import { itemRows, thing } from '../itemRow.ts';

export const rows = itemRows([
  thing(BOOK, '寻宝天书', 'spell-book', 4, '书里夹着九处叉号。翻开它，脚下就是藏宝的地方。每日可用三本。', {
    useType: UseType.treasureBook,
  }),
]);

import { books } from '../books.ts';
import { itemRows, thing } from '../itemRow.ts';

const BOOK = 4;
export const rows = itemRows([
  thing(40301, '合击心得', 'crossed-swords', 4, '两个人才读得懂的书：一人一半。召唤英雄后，与英雄一同领悟合击技能。'),
  ...books.map(({ id, name, icon, lv, attributes, power }) =>
    thing(id, name, icon, lv + 1, '翻到最后一页，才发现是从最后一页练起。在战技中修炼。', {
      typeText: '战技书',
      subKind: BOOK,
      attributes,
      power,
    }),
  ),
]);

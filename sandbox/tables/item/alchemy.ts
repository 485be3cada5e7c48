import { byCareer } from '../../roles/lines.ts';
import { DUST, GOLD_PILL } from '../alchemy.ts';
import { itemRows, material } from '../itemRow.ts';

export const rows = itemRows([
  material(DUST, '聚丹砂', 'powder', 3, '炉火一热，它自己就滚成了圆。在神木鼎中凝丹时使用。'),
  material(GOLD_PILL, '金丹', 'pill', 4, '九转而成，入手生温。在神木鼎中融合后提升属性。', {
    attributes: byCareer({ hp: 300, attack: 12 }),
  }),
]);

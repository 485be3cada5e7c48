import { itemRows, material } from '../itemRow.ts';
import { IRON, STARLIGHT, WHETSTONE } from '../swords.ts';

export const rows = itemRows([
  material(IRON, '陨星铁', 'metal-bar', 3, '天上掉下来的时候，还是热的。激活和提升七星剑时使用。'),
  material(WHETSTONE, '开锋石', 'stone-block', 3, '磨的是剑，亏的是石头。七星剑开锋时使用。'),
  material(STARLIGHT, '星辉', 'star-formation', 4, '装在瓶子里，夜里能当灯。七星剑点星时使用。'),
]);

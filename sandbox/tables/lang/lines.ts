// Rules of dragon-emperor and thunder-god equipment.

import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const rules = (...lines: string[]) => ({ text: lines.map((line, i) => `${i + 1}、${line}`).join('<br>') });
export const rows: Rows<'lang'> = {
  [TextId.thunderGod]: rules(
    '每组雷神装备有十个部位，使用对应的装备或雷霆石激活。',
    '背包中有更高阶的装备时，可直接替换。',
    '多个部位达到同一阶数时，获得套装属性。',
    '不再需要的装备可以分解为雷霆石。',
  ),
  [TextId.dragonEmperor]: rules(
    '龙皇装备共十个部位，消耗龙皇晶激活和升阶。',
    '多个部位达到同一等级时，获得套装属性。',
    '激活全部十个部位，领悟套装技能“龙皇之气”。',
    '附灵、龙威和潜能可进一步提升龙皇装备。',
  ),
};

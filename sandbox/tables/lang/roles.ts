// Rules of windows about roles.

import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const rules = (...lines: string[]) => ({ text: lines.map((line, i) => `${i + 1}、${line}`).join('<br>') });

export const rows: Rows<'lang'> = {
  [TextId.holySpirits]: rules(
    '圣灵共有九个部位，穿戴圣灵装备后即可升阶。',
    '升阶消耗灵尘，卸下装备后部位的等级保留。',
    '双击已穿戴的圣灵装备可以卸下。',
  ),
  [TextId.rankings]: rules(
    '排行榜分为角色和英雄，各有等级、攻击、魔法、道术、阵法五项。',
    '点击榜上的玩家可以预览形象，点击查看可以了解其详细装备。',
    '排行榜每十分钟刷新一次。',
  ),
  [TextId.dragonPatterns]: rules(
    '龙纹共有六枚，从背包拖到对应的位置即可穿戴。',
    '每枚龙纹提供属性加成，点击属性加成可查看总和。',
    '六枚龙纹全部穿戴后，彼此相连，光华自现。',
  ),
};

// Words of fame, divine outfits, formations and footprints.

import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const rules = (...lines: string[]) => ({ text: lines.map((line, i) => `${i + 1}、${line}`).join('<br>') });
export const rows: Rows<'lang'> = {
  [TextId.fame]: rules('击败各地首领可获得威望。', '威望达到要求后，威望等级自动提升。', '威望等级越高，属性和技能伤害越高。'),
  [TextId.fameSkill]: { text: '技能伤害提升{0}%' },
  [TextId.priceOfMissing]: { text: '缺少的材料每份2灵符' },
  37001: rules(
    '每套神装由神装与神兵组成，各自可以穿戴。',
    '消耗天蚕云锦提升星级，主角与英雄分别提升。',
    '拥有神兵后，神装的特殊属性获得额外加成。',
  ),
};

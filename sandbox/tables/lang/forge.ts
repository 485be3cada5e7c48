// The rules that the forge's pages tell.

import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const rules = (title: string, ...lines: string[]) => ({
  text: [`<font color='#f7d187' size='18'>${title}</font>`, ...lines.map((line, i) => `${i + 1}. ${line}`)].join('<br>'),
});
export const rows: Rows<'lang'> = {
  [TextId.refining]: rules(
    '精炼与淬炼',
    '精炼提升装备本身的等级，更换部位后依然保留。',
    '淬炼提升部位的等级，换上新装备后继续生效。',
    '淬炼失败会降低1级，使用护炉符可以保护等级。',
  ),
  [TextId.stars]: rules(
    '装备强星',
    '每次强星消耗星陨石和金币，成功后提升1星，失败不会降低星级。',
    '点击成功率旁的加号，可以花费元宝提高下一次的成功率。',
    '装备品质决定强星上限，炼魂等级越高，当前可以达到的星级越高。',
  ),
  [TextId.washing]: rules('装备洗炼', '洗炼会为装备生成一组新的附加属性。', '新属性需要保存后才会生效，再次洗炼会替换尚未保存的属性。'),
  [TextId.soulForging]: rules(
    '装备炼魂',
    '消耗炼魂石提升装备的炼魂等级，失败不会降低等级。',
    '放入聚魂香和凝魂丹可以提高成功率，每次最多放入3个。',
  ),
  [TextId.awakening]: rules('装备觉醒', '觉醒提升部位的等级，换上新装备后继续生效。', '每一级觉醒都会强化该部位的觉醒效果。'),
  [TextId.divineCasting]: rules('装备神铸', '神铸提升部位的等级，换上新装备后继续生效。', '神铸达到3级、5级和7级时，各激活一项神铸技能。'),
  [TextId.tempering]: rules(
    '部位淬炼',
    '每个部位拥有独立的淬炼等级，与穿戴的装备无关。',
    '淬炼失败会降低1级，6级起可以使用护炉符保护等级。',
    '全部部位达到同一等级时，激活淬炼套装。',
  ),
  [TextId.starArms]: rules('星武融合', '星武可以融合到同一部位的装备上，装备获得星武的属性和名号。', '拆分后装备恢复原样，星武回到背包。'),
};

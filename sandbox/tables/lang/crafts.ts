import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const rules = (title: string, ...lines: string[]) => ({
  text: [`<font color='#f7d187' size='18'>${title}</font>`, ...lines.map((line, i) => `${i + 1}. ${line}`)].join('<br>'),
});
export const rows: Rows<'lang'> = {
  [TextId.insured]: { text: '死亡时不会掉落，还可生效{0}次' },
  [TextId.insuredArtifact]: { text: '死亡时不会掉落，还可生效{0}次' },
  [TextId.insurance]: rules(
    '装备投保',
    '投保的装备死亡时不会掉落，生效一次后需重新投保。',
    '投保中的装备无法交易、丢弃和消耗。',
    '解除投保会返还部分消耗。',
  ),
  [TextId.inscriptions]: rules(
    '铭文',
    '每件装备有三个铭文孔，按顺序解锁。',
    '相同的铭文只有最早镶嵌的一枚生效。',
    '拆卸有几率失败，失败时铭文仍在孔中，可消耗道具提高几率。',
  ),
  [TextId.soulResonance]: rules('灵魂共鸣', '激活同一组中的图鉴，达到数量后获得共鸣属性。', '角色与英雄分别计算。'),
  /** Two windows share it. */
  [TextId.enchants]: rules(
    '附魔与神兵',
    '附魔分离：装备失去附魔属性，附魔道具返回背包。',
    '神兵融合：消耗材料制成神兵。',
    '神兵淬魂：提高淬魂程度，达到100%时属性全部生效。',
    '神兵锻魂：特效提升一重。',
    '神兵附灵：属性和特效转移到同部位的装备上，神兵随之消失。',
  ),
  [TextId.gems]: rules(
    '灵石',
    '神器的每个位置有五个灵石孔，解锁后可镶嵌灵石。',
    '同一位置同类灵石只能镶嵌一颗。',
    '全身灵石等级之和达到要求时激活套装属性。',
  ),
  [TextId.devouring]: rules(
    '吞噬',
    '放入道具并吞噬，按道具返还材料。',
    '用返还的材料提升吞噬等级，获得属性。',
    '双击道具放入，点击已放入的道具取出。',
  ),
  [TextId.soulRefining]: rules('炼魂', '消耗材料提升部位的炼魂等级。', '炼魂等级属于部位，更换装备后依然保留。'),
};

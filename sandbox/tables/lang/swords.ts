// Rules of the sword array, of alchemy and of ranks.

import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const rules = (...lines: string[]) => ({ text: lines.map((line, i) => `${i + 1}、${line}`).join('<br>') });

export const rows: Rows<'lang'> = {
  [TextId.swordArraySkill]: { text: '七剑齐聚，剑阵自成。<br>攻击时有几率引动剑阵，七道剑气接连落下。' },
  [TextId.swordArray]: rules(
    '点击前方的宝剑可激活或升阶，点击其他宝剑将其转到前方。',
    '七把剑全部激活后，剑阵技能生效。',
    '开锋提升剑的属性，七把剑同时达到一定等级还有额外加成。',
  ),
  [TextId.swordAwakening]: rules('每一级觉醒有七颗星，逐一点亮。', '激活宝剑后方可点星。', '觉醒会按比例提升这把剑的属性。'),
  [TextId.militaryRanks]: rules(
    '消耗军功章晋升封号，每次晋升都有等级要求。',
    '封号显示在名字上方，所有人都看得见。',
    '达到第五级封号后，别忘了天赋。',
  ),
  [TextId.alchemy]: rules(
    '消耗聚丹砂凝丹，必定成功，每次提升一级。',
    '金丹可融合进丹炉，可融合的数量随等级提高。',
    '多种丹药达到同一等级时，丹道生效。',
  ),
};

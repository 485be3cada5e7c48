// Rules of the common dialogs.

import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const rules = (...lines: string[]) => ({ text: lines.map((line, i) => `${i + 1}、${line}`).join('<br>') });

export const rows: Rows<'lang'> = {
  [TextId.leftOnTheGround]: { text: '勾选后，自动拾取时会留下没有归属的物品；<br>想要哪一件，点一下它就好。' },
  [TextId.careerCard]: rules(
    '转职消耗一张转职卡。',
    '等级、转生和财富保持不变。',
    '技能变为新职业的技能，职业装备变为新职业的同阶装备。',
    '同一天内可以多次转职。',
  ),
  [TextId.heroCareerCard]: rules(
    '英雄转职消耗一张英雄转职卡。',
    '英雄的等级和转生保持不变。',
    '英雄的技能和职业装备变为新职业的，合击技能随之改变。',
  ),
  [TextId.experienceBank]: rules(
    '击败怪物所得的经验会同时存入经验池。',
    '经验池达到上限后不再增加。',
    '80级起，使用经验卷轴可提取池中的经验，每个卷轴提取5000万点。',
    '卷轴的倍数越高，所得的经验越多。',
  ),
};

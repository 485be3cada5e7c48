// Rules of rebirth, talents, war spirits, guardians and cutting.

import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const rules = (...lines: string[]) => ({ text: lines.map((line, i) => `${i + 1}、${line}`).join('<br>') });

export const rows: Rows<'lang'> = {
  [TextId.guardians]: rules(
    '守护共有四阶，每阶五星，消耗守护灵羽提升。',
    '激活后可化形，同时只能化形一位守护。',
    '每提升一阶，守护领悟一个新技能，战斗中不时为您施展。',
    '守护天赋消耗守护天印提升。',
  ),
  [TextId.talents]: rules(
    '每十级获得1点天赋点，使用天赋丹也可获得。',
    '天赋分为两系，后面的天赋需要前置天赋达到3级。',
    '重置天赋返还全部天赋点。',
  ),
  [TextId.rebirthTasks]: { text: '点亮十颗星位，再完成两场试炼，即可转生。点亮失败时材料会消耗，已点亮的星位不会熄灭。' },
  [TextId.warSpirits]: rules('先激活战灵天赋，才能提升战灵等级。', '战灵每五级需要更高的天赋等级。', '主角与英雄的战灵分开培养。'),
  [TextId.realm]: rules(
    '境界只对英雄生效，消耗破军石提升。',
    '每十步为一阶，满阶后可突破到下一阶。',
    '属性丹可永久提升英雄的生命、攻击和防御。',
  ),
};

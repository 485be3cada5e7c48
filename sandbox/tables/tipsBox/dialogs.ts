import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

const yesNo = '取 消#确 定';

export const rows: Rows<'tipsBox'> = {
  [QuestionId.changeCareer]: { zhushi: '是否从{0}转职为{1}？\n技能和职业装备将变为新职业的。', buttons: yesNo },
  [QuestionId.changeHeroCareer]: { zhushi: '是否让英雄从{0}转职为{1}？\n技能和职业装备将变为新职业的。', buttons: yesNo },
};

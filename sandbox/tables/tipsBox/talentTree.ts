import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  [QuestionId.resetTalentTree]: { zhushi: '重置后，本重及之后各重的天赋都将失效，消耗的材料全部返还，是否重置？' },
};

import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  [QuestionId.resetTalents]: { zhushi: '重置后返还全部天赋点，是否重置天赋？', buttons: '取 消#确 定', cost: '2#100' },
};

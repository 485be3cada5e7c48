import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  [QuestionId.cure]: { zhushi: '立刻治疗需要花费{0}金币，是否继续？', buttons: '取 消#付 钱', cost: '1#200' },
};

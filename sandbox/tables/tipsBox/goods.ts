import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = { [QuestionId.compound]: { zhushi: '是否合成{0}？{1}', buttons: '取 消#确 定' } };

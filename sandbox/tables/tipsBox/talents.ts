import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = { [QuestionId.raiseTalent]: { zhushi: '是否消耗天赋点升级该天赋？', buttons: '取 消#确 定' } };

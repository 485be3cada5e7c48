import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = { [QuestionId.resetWarrior]: { zhushi: '重置战将等级将返还全部升级材料，需消耗{0}，是否重置？' } };

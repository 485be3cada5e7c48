import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = { [QuestionId.buyStarGift]: { zhushi: '是否花费{0}灵符购买本礼包？' } };

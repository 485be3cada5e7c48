import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  [QuestionId.buyBossRewards]: { zhushi: '是否花费{0}灵符购买1次奖励次数？\n今日已购买次数：{1}/{2}' },
  [QuestionId.finishBossAtOnce]: { zhushi: '除挑战令外再消耗{0}，立即完成挑战？' },
};

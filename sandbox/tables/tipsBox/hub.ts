import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'tipsBox'> = {
  [QuestionId.escortNotDouble]: { zhushi: '当前不在双倍押镖时间内（每天{0}），是否仍要接取镖车？' },
  [QuestionId.leaveTraining]: { zhushi: '练功时间还没到，剩下的时间不会保留，是否离开？' },
  [QuestionId.leavePigs]: { zhushi: '离开后灵猪不会等你，是否离开？' },
  [QuestionId.buySeal]: { zhushi: '是否花费{0}灵符购买1点封印值？<br>今日已购买：{1}/{2}' },
  [QuestionId.nextFloor]: { zhushi: '前往下一关需要消耗{0}，是否前往？' },
  [QuestionId.enterFloor]: { zhushi: '进入本层需要消耗{0}，是否进入？' },
  [QuestionId.refreshLeaderTasks]: { zhushi: '免费刷新次数已用完，本次刷新需要消耗灵符，是否继续？' },
};

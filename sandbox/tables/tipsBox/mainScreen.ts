import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

const yesNo = '取 消#确 定';
export const rows: Rows<'tipsBox'> = {
  [QuestionId.leave]: { zhushi: '离开后本次挑战即告结束，已消耗的次数不会返还，是否离开？', buttons: yesNo },
  [QuestionId.travelForTask]: { zhushi: '任务在另一张地图，现在就过去吗？', buttons: '取 消#前 往' },
  /** The possible upgrade. */
  [QuestionId.travelForUpgrade]: { zhushi: '{0}需要当面办理，现在就过去吗？', buttons: '取 消#前 往' },
  [QuestionId.leaveBoss]: { zhushi: '首领尚未倒下，是否离开？', buttons: yesNo },
};

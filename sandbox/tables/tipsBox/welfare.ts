import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

const buttons = '取 消#确 定';
export const rows: Rows<'tipsBox'> = {
  [QuestionId.retrieveOne]: { zhushi: '是否花费{0}灵符找回该奖励？', buttons },
  [QuestionId.retrieveAll]: { zhushi: '是否花费{0}灵符找回全部奖励？', buttons },
  [QuestionId.buyMineSpots]: { zhushi: '是否花费{0}灵符购买一次刷新？<br>今日还可购买{1}/{2}次', buttons },
  [QuestionId.buyMineDig]: { zhushi: '是否花费{0}灵符购买一次挖矿？<br>今日还可购买{1}/{2}次', buttons },
};

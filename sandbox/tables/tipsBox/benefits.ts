import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

const buttons = '取 消#确 定';
export const rows: Rows<'tipsBox'> = {
  [QuestionId.turnDial]: { zhushi: '是否花费{0}灵符抽奖一次？', buttons },
  [QuestionId.smashEgg]: { zhushi: '是否消耗{0}砸开这颗金蛋？', buttons },
};

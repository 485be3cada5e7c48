import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

const buttons = '取 消#确 定';
export const rows: Rows<'tipsBox'> = {
  [QuestionId.refreshSecretShop]: { zhushi: '是否花费50灵符刷新神秘商店？', buttons },
  [QuestionId.checkOut]: { zhushi: '当前可享{0}折，是否花费{1}灵符结算购物车？', buttons },
};

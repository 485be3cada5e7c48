import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

const yesNo = '取 消#确 定';
export const rows: Rows<'tipsBox'> = {
  [QuestionId.buyAtOnce]: { zhushi: '出价已达到一口价，是否直接花费{0}{1}购买？', buttons: yesNo },
  [QuestionId.bid]: { zhushi: '是否出价{0}灵符竞拍该商品？', buttons: yesNo },
  [QuestionId.hunt]: { zhushi: '是否花费{0}许愿灵羽寻宝{1}次？', buttons: yesNo },
};

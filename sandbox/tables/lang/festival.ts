import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  [TextId.investments]: {
    text: '1. 激活后，活动期间每到一天即可领取当天的奖励。<br>2. 已到而未领取的奖励会一直保留，活动结束前随时可领。<br>3. 激活以后不再退还。',
  },
  [TextId.secretShop]: {
    text: '1. 每件商品只能购买一次。<br>2. 每4小时可免费刷新一次，也可花费灵符立即刷新。<br>3. 每日最多刷新20次，刷新后全部商品都会更换。',
  },
};

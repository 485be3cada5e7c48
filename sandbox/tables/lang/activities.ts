import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  [TextId.hallOfFame]: {
    text: "<font color='#f7d187' size='18'>名人堂</font><br>1. 每期活动按累计消耗排名，名次越高奖励越丰厚。<br>2. 上榜需达到该名次要求的最低消耗。<br>3. 活动结束前30分钟停止数据更新，奖励通过邮件发放。",
  },
  [TextId.ark]: {
    text: "<font color='#f7d187' size='18'>共筑方舟</font><br>1. 上交指定材料可获得奖励和个人贡献。<br>2. 每种材料有全服上限，达到后不再收取；多数材料还有个人上限。",
  },
};

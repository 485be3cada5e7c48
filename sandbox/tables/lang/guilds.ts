import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  [TextId.guildBeasts]: {
    text: "<font color='#f7d187' size='18'>行会神兽</font><br>1. 每位成员都可以用材料喂养神兽。<br>2. 喂养进度达到要求后即可召唤神兽。<br>3. 神兽召唤后十分钟内，行会成员可进入副本挑战。",
  },
};

import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  [TextId.towerWheel]: {
    text: '玲珑塔第50层没有守卫，只有一只转盘。<br><br>一、转盘上共有八件奖励，每件只能获得一次。<br>二、每次抽奖消耗的灵符逐次增加。<br>三、离开本层前均可继续抽奖。<br>四、再次登塔后，奖励重新刷新。',
  },
  [TextId.diceTower]: {
    text: '一、玲珑塔共一百层，掷出几点便上几层。<br>二、普通骰子每日免费三次，之后可购买；黄金骰子可自选点数。<br>三、每二十层有首领镇守，击败后可获得丰厚奖励。<br>四、第50层可转盘抽奖。<br>五、登顶之后，下一掷回到塔底，重新攀登。',
  },
};

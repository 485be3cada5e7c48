import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

export const rows: Rows<'lang'> = {
  [TextId.adventure]: {
    text: '一、掷出几点，便走几步，所停之处的奖励即刻获得。<br>二、奇遇骰点数随机，如意骰可自选点数。<br>三、部分格子会遇上奇遇，处理之后方可继续前行。<br>四、步数达到目标可领取沿途奖励；到达终点可从三件宝物中任选一件，随后开始下一轮。',
  },
  [TextId.ballHuntQuestion]: { text: '是否花费{0}灵符寻宝{1}次？' },
  [TextId.crystalHuntQuestion]: { text: '是否花费{0}灵符寻宝{1}次？' },
  [TextId.warriorHuntQuestion]: { text: '寻宝钥匙不足，是否花费{0}灵符寻宝{1}次？' },
  [TextId.crystalHunt]: { text: '一、每次寻宝消耗灵符，必得一件宝物，直接放入背包。<br>二、寻宝次数累计，进度填满后另有惊喜。' },
  [TextId.ballHunt]: {
    text: '一、每次寻宝消耗灵符，所得宝物放入寻宝仓库。<br>二、寻宝次数累计可点亮七颗龙珠，每点亮一颗可领取一份奖励。<br>三、各类宝物的获得概率可在龙珠奖励中查看。',
  },
  [TextId.warriorHunt]: {
    text: '一、每次寻宝消耗一把寻宝钥匙，钥匙不足时以灵符代替。<br>二、名将池中良将更强，良将池中同名更多。<br>三、已有的战将卡收入战将背包，可用于升星。',
  },
  [TextId.caskets]: {
    text: '一、每层神匣有二十四只宝箱，开启一只消耗固定道具。<br>二、每层先从特殊宝物中选择三样，它们会藏进宝箱。<br>三、其中一只宝箱通往上一层，找到后可随时前往。<br>四、层数越高，宝物越丰厚；前往上层后，本层未开启的宝箱不再保留。',
  },
};

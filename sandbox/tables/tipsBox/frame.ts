import type { Rows } from '../../tables.ts';

/** The first button cancels, the second agrees. 74, 75, 130, 153 and 182 tell of the player's death; {0} is who did it. */
export const rows: Rows<'tipsBox'> = {
  74: { zhushi: '你被{0}击败了', buttons: '回城复活#原地复活' },
  75: { zhushi: '你被{0}击败了', buttons: '回城复活' },
  85: { zhushi: '检测到游戏运行不流畅，是否开启流畅模式？', buttons: '取 消#开 启' },
  130: { zhushi: '你被{0}击败了，请等待复活' },
  153: { zhushi: '你在战场上被{0}击败了', buttons: '回到营地#原地复活' },
  182: { zhushi: '你被{0}击败了，请等待复活' },
};

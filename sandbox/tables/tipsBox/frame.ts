import { QuestionId } from '../../../src/tables/names/questions.ts';
import type { Rows } from '../../tables.ts';

/** The first button cancels, the second agrees. {0} is who has felled the player. */
export const rows: Rows<'tipsBox'> = {
  [QuestionId.fallen]: { zhushi: '你被{0}击败了', buttons: '回城复活#原地复活' },
  [QuestionId.fallenToTown]: { zhushi: '你被{0}击败了', buttons: '回城复活' },
  [QuestionId.drawLess]: {
    zhushi: '检测到游戏运行不流畅，是否开启流畅模式？<br>将屏蔽他人的特效、阵法、召唤物和宠物，<br>可随时在设置中恢复。',
    buttons: '取 消#开 启',
  },
  [QuestionId.fallenWaits]: { zhushi: '你被{0}击败了，请等待复活' },
  [QuestionId.fallenInBattle]: { zhushi: '你在战场上被{0}击败了', buttons: '回到营地#原地复活' },
  [QuestionId.fallenWaitsInPlay]: { zhushi: '你被{0}击败了，请等待复活' },
};

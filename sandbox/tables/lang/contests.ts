import { TextId } from '../../../src/tables/names/texts.ts';
import type { Rows } from '../../tables.ts';

const lines = (...all: string[]) => ({ text: all.map((line, i) => `${i + 1}. ${line}`).join('<br>') });
export const rows: Rows<'lang'> = {
  [TextId.crystalTasks]: lines(
    '每天可完成五轮，每轮共有四个晶核任务，接取后逐个提交所需材料，全部提交后可领取奖励。',
    '一轮中有两个或三个相同的任务时，可额外获得双星连珠或三星连珠奖励。',
    '接取之前可以刷新任务，每天有免费刷新次数。',
    '拥有会员卡时奖励更多。',
  ),
  [TextId.ladder]: lines(
    '王者争霸从低到高分为青铜、白银、黄金、钻石、星耀、最强王者六个段位，前五个段位各有三阶。',
    '所有玩家从青铜三阶开始，获胜得一颗星，集满五颗星升一阶。',
    '周日22:00至周一10:00为休战期，段位奖励于周日22:30发放。',
    '只有最强王者按星数参与排名，赛季结束时前五名可获得排行奖励，随后所有玩家回到青铜三阶。',
  ),
};

import { TextId } from '../../../src/tables/names/texts.ts';
import { TRIBUTE } from '../../activities/allDay.ts';
import type { Rows } from '../../tables.ts';

const lines = (...all: string[]) => ({ text: all.map((line, i) => `${i + 1}. ${line}`).join('<br>') });
export const rows: Rows<'lang'> = {
  [TextId.guildTerritory]: lines(
    '四家行会争夺鸿蒙灵气，每场五分钟。',
    '在灵气旁站稳三秒即可夺得，被击败后灵气掉落在原地。',
    '持有灵气时每秒获得积分，击败敌人也获得积分，积分同时计入行会。',
    '每持有三十秒，属性提升30%，最多三次。',
    '积分奖励每天各可领取一次，未领取的在战斗结束时发放。',
  ),
  [TextId.territoryLord]: lines(
    '四家行会争夺玄铁矿原，每场五分钟；对领主伤害最高的行会占领一天。',
    '领主生命过半时十五秒内无法被伤害。',
    `占领当天，行会每人收到一份领地供奉：${TRIBUTE.told}。`,
  ),
};

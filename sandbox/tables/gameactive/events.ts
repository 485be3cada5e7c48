import { DailyEvent } from '../../activities/dailyEvents.ts';
import { NATION_WAR } from '../../nationWar/errands.ts';
import type { Rows } from '../../tables.ts';
import { rows as carts } from '../biaoche/escorts.ts';
import { rows as guozhanRwd } from '../guozhanRwd/war.ts';

const DOUBLE = "击败野兽，<font color='#f7d187'>狩猎目标进度翻倍</font>。";
const event = (activityid: number, name: string, icon: string, time: string, info1: string, items: string, sort: number, level = 1) =>
  [activityid, { activityid, name, time, info1, icon, level, items, sort }] as const;
export const rows: Rows<'gameactive'> = Object.fromEntries([
  event(
    DailyEvent.weekendHunt,
    '周末狂猎',
    'bow-arrow',
    '周六、周日 09:00-11:30',
    `难得休息，不如去打两只狼。<br>${DOUBLE}`,
    '3043#1&3001#1&3041#1',
    1,
  ),
  event(
    DailyEvent.noonHunt,
    '午间围猎',
    'wolf-head',
    '每日 12:00-14:00',
    `野兽午睡的时候，猎人不睡。<br>${DOUBLE}`,
    '3043#1&3001#1&3041#1',
    2,
  ),
  event(
    DailyEvent.escorts,
    '双倍押镖',
    'trade',
    '每日 16:00-18:00',
    "商队赶着日落前进城，价钱好说。<br>镖车送到，<font color='#f7d187'>奖励翻倍</font>。",
    carts[1]?.reward ?? '',
    3,
    20,
  ),
  event(
    DailyEvent.nightHunt,
    '夜猎荒原',
    'moon',
    '每日 19:00-21:00',
    `月亮出来了，眼睛也多起来了。<br>${DOUBLE}`,
    '3043#1&3042#1&3041#1',
    4,
  ),
  event(
    DailyEvent.luckyMine,
    '福星照矿',
    'war-pick',
    '每日 21:00-22:00',
    "老周说这个时辰的锄头最听话。<br>挖矿获得的<font color='#f7d187'>幸运值翻倍</font>。",
    '3031#1&3042#1&39053#1',
    6,
  ),
  event(
    NATION_WAR,
    '国战',
    'crossed-swords',
    '每日 20:00-21:00',
    "七国争一城，今晚的功勋<font color='#f7d187'>决定奖励</font>，最高如右。<br>昼夜可战，十分钟一轮报名，去找国战使。",
    guozhanRwd[1]?.[1]?.reward ?? '',
    5,
    40,
  ),
]);

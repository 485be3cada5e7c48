import { DailyEvent } from '../../activities/dailyEvents.ts';
import type { Rows } from '../../tables.ts';

const at = (hour: number, minute = 0) => hour * 60 + minute;
const event = (id: number, name: string, icon: string, startTime: number, overTime: number, link: string, weekday?: string) => ({
  id,
  name,
  icon,
  activityType: 100 + id,
  startTime,
  overTime,
  link,
  reminder: 1,
  ...(weekday && { weekday }),
});
export const rows: Rows<'dailyActivityTime'> = Object.fromEntries(
  [
    event(DailyEvent.noonHunt, '午间围猎', 'wolf-head', at(12), at(14), '2#2'),
    event(DailyEvent.nightHunt, '夜猎荒原', 'moon', at(19), at(21), '2#2'),
    event(DailyEvent.luckyMine, '福星照矿', 'war-pick', at(21), at(22), '1#546#5'),
    event(DailyEvent.escorts, '双倍押镖', 'trade', at(16), at(18), '1#583#3'),
    event(DailyEvent.weekendHunt, '周末狂猎', 'bow-arrow', at(9), at(11, 30), '2#2', '6#7'),
  ].map((row) => [row.id, row]),
);
